public class ConditionGetCard(ConditionGetCardCA record) : ConditionOnEvent<CardProperty>(record)
{
    protected override Enum_Event Event => Enum_Event.GuildanceCondition_GetCardInHand;

    protected override void OnEvent(CardProperty card) => ReachIf(card?.card?.ca.id == record.cardID.id);
}

/// <summary>The player has played a card from a list, or one that isn't in it. If the fight is held for that, it's enough that none can be played.</summary>
public class ConditionUseCard(ConditionUseCardCA record) : ConditionOnEvent<CardProperty>(record)
{
    protected override Enum_Event Event => Enum_Event.GuildanceCondition_UseCard;

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.AddCantPauseLink(this, Update);
    }

    public override void CheckCondition() { }

    protected override void OnEvent(CardProperty card) =>
        ReachIf(card?.card is { } played && record.cardList.Exists(row => row.cardID.id == played.ca.id) != record.isNot);

    // Another lesson may still be explaining, or hold the fight for something else.
    private void Update()
    {
        if (guildanceManager.lastGuildanceList.Count == 1 && uiManager?.battleUI is { CanPlay: false } && OEF.Instance.sysPause.Has(guildanceManager))
            Reach();
    }
}

/// <summary>The player has released a card over a certain area. It isn't played anywhere else.</summary>
public class ConditionUseCardArea(ConditionUseCardAreaCA record) : ConditionOnEvent<Vector3>(record)
{
    private const double HalfDesignHeight = 540;

    protected override Enum_Event Event => Enum_Event.GuildanceCondition_CardArea;

    public override void InitParams()
    {
        base.InitParams();
        uiManager?.battleUI?.CreateGroundArea((float)record.groundAreaPosition_x, (float)record.scale_x);
    }

    public override void CheckCondition() { }

    /// <summary>Allows cards again that this condition has refused.</summary>
    public override void RecyclePrivate()
    {
        controlManager.useSuccess = true;
        if (!CBus.Instance.IsDestroying)
            uiManager?.battleUI?.DestroyGuildanceArea();
        base.RecyclePrivate();
    }

    protected override void OnEvent(Vector3 point)
    {
        var isInside = IsInside(point);
        controlManager.useSuccess = isInside;
        if (isInside)
            uiManager?.battleUI?.DestroyGuildanceArea();
        else
            uiManager?.battleUI?.SetScreenDark(-1, -1, -1, -1, false, 0);
        ReachIf(isInside);
        uiManager?.battleUI?.ShowGroundArea(false);
    }

    private bool IsInside(Vector3 point)
    {
        if (Camera.Main is not { } camera)
            return false;
        var place = camera.WorldToScreen(point);
        var (halfWidth, halfHeight) = (Screen.Width / 2, Screen.Height / 2);
        return Math.Abs(place.x - halfWidth - halfHeight / HalfDesignHeight * record.position_x) <= record.half_width
            && Math.Abs(place.y - halfHeight - record.position_y) <= record.half_height;
    }
}

public class ConditionPressDiscardBtn(ConditionPressDiscardBtnCA record) : ConditionOnEvent(record)
{
    protected override Enum_Event Event => Enum_Event.GuildanceCondition_PressDiscardCardBtn;

    protected override void OnEvent() => Reach();
}

/// <summary>The whole hand was discarded.</summary>
public class ConditionDiscardBtnConfirm(ConditionBaseCA record) : ConditionOnEvent(record)
{
    protected override Enum_Event Event => Enum_Event.PressDiscardCardBtn;

    protected override void OnEvent() => Reach();
}

public class ConditionLeaderChargeOver(ConditionLeaderChargeOverCA record) : ConditionOnEvent<bool>(record)
{
    protected override Enum_Event Event => Enum_Event.LeaderChargeOver;

    protected override void OnEvent(bool isFinish) => ReachIf(isFinish);
}

public class ConditionChooseCard(ConditionChooseCardCA record) : ConditionOnEvent<int>(record)
{
    protected override Enum_Event Event => Enum_Event.OnChooseCard;

    protected override void OnEvent(int cardId)
    {
        if (cardId == record.cardID.id)
            Reach();
    }
}
