using Plume;

// What scripts that guide the player do with the screen: lock cards, darken all but one place, point and explain.
public partial class BattleUI
{
    private const int FrameOver = 10;

    public RectLayout guildanceMask = null!;
    public RectLayout guildanceMaskBg = null!;
    public SceneObject guildanceTipsParent = null!;
    public SceneObject guildanceFingersParent = null!;
    public int lastTipsIndex;
    public int lastFingerIndex;

    private SceneObject _circle = null!;
    private RectLayout _square = null!;
    private SceneObject _clickTip = null!;
    private DefaultConfigCA? _settings;

    // The last hole and drag are shown again when the window has changed its shape.
    private Action? _showHoleAgain;
    private Action? _showDragAgain;

    /// <summary>All cards are locked but those that the next two fields name.</summary>
    private bool _isCardDisableGuide;
    private bool _isUseLeaderGuide;

    /// <summary>Counted from 1; 0 is none.</summary>
    private int _cardDisableGuideExceptionIndex;

    /// <summary>Whether the screen is darkened, by a lesson or by the panel of offered cards.</summary>
    public bool IsDark => guildanceMask.Owner.ActiveSelf || _panelChooseCard.IsShown;

    private int HandSize => Cards?.GetHandCardNum() ?? 0;

    /// <summary>Locks all cards but one. Places count from 1, or from the end when they are negative.</summary>
    public void SetCardDisable(int handIndex, bool isUseLeaderGuide)
    {
        // A lesson that waits for the leader's card would never end if the leader has fallen.
        _isCardDisableGuide = handIndex != 0 || !isUseLeaderGuide || _leaderCard.cardProperty?.card?.owner is { isAlive: true };
        _isUseLeaderGuide = isUseLeaderGuide;
        _cardDisableGuideExceptionIndex = Math.Min(handIndex < 0 ? handIndex + HandSize + 1 : handIndex, HandSize);
    }

    public void SetCardEnable()
    {
        _isCardDisableGuide = false;
        _isUseLeaderGuide = true;
    }

    /// <summary>Removes what lessons that were cut off have left on the screen.</summary>
    internal void EndLessons()
    {
        SetCardEnable();
        SetBtnState(true, true, true, true, true);
        SetScreenNormal();
        HideTips(true);
        SetFingerHide();
        DragFinger(false, 0, 0, 0, 0);
        ClickTip(false, false, 0, 0);
        SetGiudeChooseCardId(-1);
    }

    public SceneObject? GetNodeByName(string name) => main.Find(name);

    /// <summary>Finds an object by name on the battle's screen, or on the named panel.</summary>
    public SceneObject? GetNodeByName(string? panelName, string name) =>
        string.IsNullOrEmpty(panelName) ? GetNodeByName(name) : UI.uiCanvas?.Find(panelName)?.Find(name);

    /// <summary>Darkens everything but a hole; with -1 for all four numbers the hole stays where it is.</summary>
    public void SetScreenDark(double x, double y, double height, double width, bool isCircular, int maskSortingOrder)
    {
        _showHoleAgain = null;
        guildanceMask.Owner.SetActive(true);
        if (guildanceMask.Get<Canvas>() is { } canvas)
            canvas.SortingOrder = maskSortingOrder;
        _circle.SetActive(isCircular);
        _square.Owner.SetActive(!isCircular);
        (isCircular ? _circle : _square.Owner).Get<UIImg>()?.SetSprite((isCircular ? _settings?.guidanceCirclePath : _settings?.guidanceSquarePath) ?? "");
        if (x == -1 && y == -1 && height == -1 && width == -1)
            return;
        PutBack();
        var place = new Vector2((float)x, (float)y);
        guildanceMask.AnchoredPosition = place;
        guildanceMask.SizeDelta = new((float)width, (float)height);
        guildanceMaskBg.AnchoredPosition = new(-place.x, -place.y);
        if (isCircular)
            return;
        _square.AnchoredPosition = place;
        _square.SizeDelta = new((float)width + FrameOver, (float)height + FrameOver);
    }

    /// <summary>Darkens everything but a part of the screen. The hole follows when a change of the window's shape moves the part.</summary>
    public void SetScreenDarkAround(SceneObject part, double height, double width, bool isCircular, int maskSortingOrder)
    {
        var place = main.ToLocalPoint(part.Position);
        SetScreenDark(place.x, place.y, height, width, isCircular, maskSortingOrder);
        _showHoleAgain = () => SetScreenDarkAround(part, height, width, isCircular, maskSortingOrder);
    }

    /// <summary>Darkens everything but a card of the hand.</summary>
    public void SetScreenDarkWithCard(double offsetX, double offsetY, double height, double width, int cardIndex, bool isCircle, int customSortingOrder)
    {
        if (PlaceOfHandCard(cardIndex) is { } place)
            SetScreenDark(place.x + offsetX, place.y + offsetY, height, width, isCircle, customSortingOrder);
    }

    public void SetScreenNormal()
    {
        _showHoleAgain = null;
        guildanceMask.Owner.SetActive(false);
        _square.Owner.SetActive(false);
    }

    /// <summary>Shows a text in a box, at once or letter by letter.</summary>
    /// <param name="speed">Seconds for a letter.</param>
    public void SetTipsShow(string text, int tIndex, bool isTyping, float speed, out Tween? tweener, Action? action)
    {
        // A button with the focus, such as the one for the speed, would get the Return that is meant for the words.
        if (PointerEvents.Selected is not CardKey)
            PointerEvents.Select(null);
        tweener = null;
        lastTipsIndex = tIndex;
        var box = guildanceTipsParent.Children[tIndex];
        box.SetActive(true);
        var label = box.Part<Label>("context");
        text = text.Replace("\\n", "\n");
        if (isTyping)
            tweener = label.Type(text, text.Length * speed).OnComplete(action);
        else
            label.Text = text;
    }

    public void HideTips(bool isHideAll)
    {
        for (var index = 0; index < guildanceTipsParent.ChildCount; index++)
            if (isHideAll || index == lastTipsIndex)
                guildanceTipsParent.Children[index].SetActive(false);
    }

    public void SetFingerShow(int fIndex)
    {
        lastFingerIndex = fIndex;
        guildanceFingersParent.Children[fIndex].SetActive(true);
    }

    public void SetFingerHide() => guildanceFingersParent.Children[lastFingerIndex].SetActive(false);

    /// <summary>Shows where to click.</summary>
    public void ClickTip(bool isActive, bool isLoop, float posX, float posY)
    {
        _clickTip.SetActive(isActive);
        if (!isActive)
            return;
        _clickTip.LocalPosition = new(posX, posY, 0);
        _clickTip.Get<UISkel>()?.SetAction("Click02_1", isLoop, false);
    }

    public void SetGiudeChooseCardId(int id) => _panelChooseCard.SetGuideCardId(id);

    public void SetLeaderCardEnable(bool isEnable) => _leaderCard.SetActive(isEnable);

    // Kept for existing callers; the descriptions of the player's buffs aren't shown.
    public void PlayerBuffShowDesOn() { }

    public void PlayerBuffShowDesOff() { }

    private void InitGuide()
    {
        var guide = main.Part("Guildance");
        guildanceMask = guide.Part<RectLayout>("GuildanceMask");
        _circle = guildanceMask.Owner.Part("Circle");
        guildanceMaskBg = guildanceMask.Owner.Part<RectLayout>("bg");
        _square = guide.Part<RectLayout>("Square");
        guildanceTipsParent = guide.Part("GuildanceTips");
        guildanceFingersParent = guide.Part("GuildaceFingers");
        _clickTip = guide.Part("Skel_ClickTip");
        InitDrag(guide.Part("Group_Drag"));
        SetScreenNormal();
        _clickTip.SetActive(false);
        _settings = Data.defaultConfig?.ca;
    }

    private void DestroyGuide() => _groupTween?.Kill();

    /// <summary>Where a card of the hand lies on the screen. Places count from 1, or from the end when they are negative.</summary>
    private Vector3? PlaceOfHandCard(int cardIndex)
    {
        var size = HandSize;
        if (size < 1 || !Config.cardOriginPosition.TryGetValue(size, out var places))
            return null;
        var index = cardIndex < 0 ? Math.Max(0, cardIndex + size) : Math.Clamp(cardIndex, 1, size) - 1;
        return OnScreen(places[index].position);
    }

    /// <summary>Takes a place in the hand's space to the screen's.</summary>
    private Vector3 OnScreen(Vector3 place) => main.ToLocalPoint(_hand.ToWorldPoint(place));
}
