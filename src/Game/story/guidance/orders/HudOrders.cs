/// <summary>Darkens the screen except for one area.</summary>
public class OrderScreenDark(OrderScreenDarkCA record) : InstantOrder(record)
{
    protected OrderScreenDarkCA Hole => (OrderScreenDarkCA)ca;

    public virtual void SetScreenDark() =>
        Hud?.SetScreenDark(Hole.position_x, Hole.position_y, 2 * Hole.height_half, 2 * Hole.width_half, Hole.isCircle, Hole.customSortingOrder);

    protected override void Do() => SetScreenDark();
}

/// <summary>Darkens the screen except for a card in the hand.</summary>
public class OrderScreenDarkWithCard(OrderScreenDarkWithCardCA record) : OrderScreenDark(record)
{
    public override void SetScreenDark() => Hud?.SetScreenDarkWithCard(Hole.position_x, Hole.position_y, 2 * Hole.height_half, 2 * Hole.width_half,
        ((OrderScreenDarkWithCardCA)ca).cardIndex, Hole.isCircle, Hole.customSortingOrder);
}

/// <summary>Darkens the screen except for a part of the battle's screen or of a panel.</summary>
public class OrderSelectUIByName(OrderSelectUIByNameCA record) : InstantOrder(record)
{
    public virtual void SetScreenDark()
    {
        var hole = (OrderSelectUIByNameCA)ca;
        if (Hud?.GetNodeByName(hole.panelName, hole.nodeName) is not { } part)
            return;
        Hud.SetScreenDarkAround(part, 2 * hole.height_half, 2 * hole.width_half, hole.isCircle, hole.customSortingOrder);
    }

    protected override void Do() => SetScreenDark();
}

public class OrderScreenNormal(OrderBaseCA record) : InstantOrder(record)
{
    protected override void Do() => Hud?.SetScreenNormal();
}

/// <summary>Locks all cards but one, or all of them if that isn't the expected card.</summary>
public class OrderCardDisable(OrderCardDisableCA record) : InstantOrder(record)
{
    protected override void Do()
    {
        if (Hud is null)
            return;
        var only = (OrderCardDisableCA)ca;
        var place = only.cardIndex < 0 ? (PlayerCards?.GetHandCardNum() ?? 0) + only.cardIndex : only.cardIndex - 1;
        var isWrong = only.targetId.id > 0 && (place < 0 || Hud.GetCard(place)?.item?.cardProperty?.card?.ca.id != only.targetId.id);
        Hud.SetCardDisable(isWrong ? 0 : only.cardIndex, only.isUseLeader);
    }
}

public class OrderCardEnable(OrderCardEnableCA record) : InstantOrder(record)
{
    protected override void Do() => Hud?.SetCardEnable();
}

/// <summary>Types a text letter by letter; a click completes it.</summary>
public class OrderShowTips(OrderShowTipsCA record) : OrderBase(record)
{
    private Tween? _typing;
    private bool _canComplete;

    private OrderShowTipsCA Tips => (OrderShowTipsCA)ca;

    public override void InitParams()
    {
        base.InitParams();
        _canComplete = !Tips.isWait;
        OEF.Instance.AddCantPauseLink(this, Update);
    }

    public override void OnStart()
    {
        Hud?.SetTipsShow(Tips.text, Tips.tipsIndex, Tips.isTyping, (float)Tips.speed, out _typing, End);
        if (!Tips.isTyping || Hud is null)
            End();
    }

    public override void RecyclePrivate()
    {
        _typing?.Kill();
        _typing = null;
        base.RecyclePrivate();
    }

    private void Update()
    {
        if (isEnd || PointerEvents.PressPlace is null)
            return;
        if (_canComplete)
            _typing?.Complete();
        _canComplete = true;
    }
}

public class OrderHideTips(OrderHideTipsCA record) : InstantOrder(record)
{
    protected override void Do() => Hud?.HideTips(((OrderHideTipsCA)ca).isHideAll);
}

public class OrderFingerShow(OrderFingerShowCA record) : InstantOrder(record)
{
    protected override void Do() => Hud?.SetFingerShow(((OrderFingerShowCA)ca).fingerIndex);
}

public class OrderFingerHide(OrderBaseCA record) : InstantOrder(record)
{
    protected override void Do() => Hud?.SetFingerHide();
}

/// <summary>Sets which buttons of the battle's screen are visible.</summary>
public class OrderPauseBtn(OrderPauseBtnCA record) : InstantOrder(record)
{
    protected override void Do()
    {
        var shown = (OrderPauseBtnCA)ca;
        Hud?.SetBtnState(shown.isActivePauseBtn, shown.isActiveDeckBtn, shown.isActiveDiscardBtn, shown.isActiveWeatherBtn, shown.isActiveEnvironmentBtn);
    }
}

/// <summary>Shows how a card is dragged.</summary>
public class OrderDragFinger(OrderDragFingerCA record) : InstantOrder(record)
{
    protected override void Do()
    {
        var way = (OrderDragFingerCA)ca;
        Hud?.DragFinger(way.isActiveSelf, way.cardIndex, (float)way.endX, (float)way.endY, (float)way.duration);
    }
}

public class OrderClickTip(OrderClickTipCA record) : InstantOrder(record)
{
    protected override void Do()
    {
        var tip = (OrderClickTipCA)ca;
        Hud?.ClickTip(tip.isActive, tip.isLoop, (float)tip.posX, (float)tip.posY);
    }
}

/// <summary>Shows a card of the hand enlarged until the player clicks.</summary>
public class OrderShowHandCard(OrderShowHandCardCA record) : OrderBase(record)
{
    private bool _hasOnClick;
    private int _handIndex;

    public override void InitParams()
    {
        base.InitParams();
        _hasOnClick = false;
        _handIndex = -1;
        OEF.Instance.AddCantPauseLink(this, Update);
    }

    public override void OnStart()
    {
        var shown = (OrderShowHandCardCA)ca;
        var count = PlayerCards?.GetHandCardNum() ?? 0;
        var place = shown.handIndex < 0 ? count + shown.handIndex : shown.handIndex;
        if (Hud is null || place < 0 || place >= count || PlayerCards!.GetCardPropertyByHandIndex(place) is not { } card)
        {
            End();
            return;
        }
        _handIndex = card.cardUniqueId;
        Hud.ShowHandCard(_handIndex, (float)shown.posX, (float)shown.posY, (float)shown.scaleX, (float)shown.scaleY, (float)shown.offsetX, (float)shown.offsetY);
        _hasOnClick = true;
    }

    private void Update()
    {
        if (isEnd || _handIndex < 0)
            return;
        // When the card leaves the hand, its enlarged copy is removed, too.
        if (PlayerCards?.GetCardPropertyByCardUniqueId(_handIndex) is null)
        {
            Hud?.CloseCardDes();
            End();
        }
        else if (_hasOnClick && PointerEvents.PressPlace is not null)
        {
            _hasOnClick = false;
            Hud?.ShowHandCardOver(_handIndex, End);
        }
    }
}

/// <summary>Lets only one card be chosen.</summary>
public class OrderSetChooseCard(OrderSetChooseCardCA record) : InstantOrder(record)
{
    protected override void Do() => Hud?.SetGiudeChooseCardId(((OrderSetChooseCardCA)ca).targetId.id);
}

/// <summary>From now on, the hand is discarded without a prompt.</summary>
public class OrderForceHideDiscardTip(OrderBaseCA record) : InstantOrder(record)
{
    protected override void Do() => _battleControlManager.forceHideDiscardTip = true;
}
