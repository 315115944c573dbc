public class OrderPauseGame(OrderBaseCA record) : InstantOrder(record)
{
    // Cards that the player has released are played first. In the pause they would stay in the hand, where the lesson may ask for them.
    internal override bool CanStart => _battleControlManager.currentPlayerTeamData is not { HasOperations: true } || OEF.Instance.sysPause.Has(_guildanceManager);

    protected override void Do()
    {
        OEF.Instance.sysPause.Set(_guildanceManager, true);
        Partner.Manager<EventManager>().Broadcast(Enum_Event.BattleStatus_Pause);
    }
}

public class OrderCancelPause(OrderBaseCA record) : InstantOrder(record)
{
    protected override void Do() => OEF.Instance.sysPause.Set(_guildanceManager, false);
}

/// <summary>Starts several orders at once, without waiting for their ends.</summary>
public class OrderList(OrderListCA record) : InstantOrder(record)
{
    protected override void Do()
    {
        foreach (var row in ((OrderListCA)ca).orderList)
            ((OrderBase)_orderFactory.Produce(row.orderID.id)!).OnStart();
    }
}

/// <summary>Ends the battle with a defeat.</summary>
public class OrderGameOver(OrderGameOverCA record) : InstantOrder(record)
{
    protected override void Do() => Partner.Manager<LevelManager>().GameOver(false, true);
}

public class OrderCreateGuildance(OrderCreateGuildanceCA record) : InstantOrder(record)
{
    protected override void Do() => _guildanceManager.CreateGuildance(((OrderCreateGuildanceCA)ca).guildanceID.id);
}

/// <summary>Does nothing itself: the lesson stops all others before it starts this order.</summary>
public class OrderRemoveGuildanceExceptSelf(OrderRemoveGuildanceExceptSelfCA record) : InstantOrder(record)
{
    protected override void Do() { }
}

/// <summary>Disables all buttons.</summary>
public class OrderClickForbid(OrderBaseCA record) : InstantOrder(record)
{
    protected override void Do() => Partner.ManagerOrNone<GuideManager>()?.ButtonLock.Set(_guildanceManager, true);
}

public class OrderClickRelease(OrderBaseCA record) : InstantOrder(record)
{
    protected override void Do() => Partner.ManagerOrNone<GuideManager>()?.ButtonLock.Set(_guildanceManager, false);
}

/// <summary>Plays a paragraph of a story. The end of any paragraph ends this order.</summary>
public class OrderParagraph(OrderParagraphCA record) : OrderBase(record)
{
    private static EventManager Events => Partner.Manager<EventManager>();

    public override void InitParams()
    {
        base.InitParams();
        Events.AddListener(Enum_Event.OrderPlotStatus, End);
    }

    public override void OnStart()
    {
        if (((OrderParagraphCA)ca).paragraphID.GetCA<ParagraphCA>() is { } paragraph)
            paragraph.CreateClass().OnApply(this, null, (_, _) => End(), null, null);
    }
}
