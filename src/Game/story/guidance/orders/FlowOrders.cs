public class OrderPauseGame(OrderBaseCA record) : InstantOrder(record)
{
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

/// <summary>The battle is lost.</summary>
public class OrderGameOver(OrderGameOverCA record) : InstantOrder(record)
{
    protected override void Do() => Partner.Manager<LevelManager>().GameOver(false, true);
}

public class OrderCreateGuildance(OrderCreateGuildanceCA record) : InstantOrder(record)
{
    protected override void Do() => _guildanceManager.CreateGuildance(((OrderCreateGuildanceCA)ca).guildanceID.id);
}

/// <summary>Does nothing itself: its lesson has ended all others before this begins.</summary>
public class OrderRemoveGuildanceExceptSelf(OrderRemoveGuildanceExceptSelfCA record) : InstantOrder(record)
{
    protected override void Do() { }
}

/// <summary>Buttons no longer answer, or answer again.</summary>
public class OrderClickForbid(OrderBaseCA record) : InstantOrder(record)
{
    protected override void Do() => Partner.ManagerOrNone<GuideManager>()?.SetForbidBtnClick(true);
}

public class OrderClickRelease(OrderBaseCA record) : InstantOrder(record)
{
    protected override void Do() => Partner.ManagerOrNone<GuideManager>()?.SetForbidBtnClick(false);
}

/// <summary>Tells a piece of a story; any story's end ends this.</summary>
public class OrderParagraph(OrderParagraphCA record) : OrderBase(record)
{
    private EventManager _eventManager = null!;

    public override void InitParams()
    {
        base.InitParams();
        _eventManager = Partner.Manager<EventManager>();
        _eventManager.AddListener(Enum_Event.OrderPlotStatus, End);
    }

    public override void OnStart()
    {
        if (((OrderParagraphCA)ca).paragraphID.GetCA<ParagraphCA>() is { } paragraph)
            paragraph.CreateClass().OnApply(this, null, null, null, null);
    }

    public override void RecyclePrivate()
    {
        _eventManager.RemoveListener(Enum_Event.OrderPlotStatus, End);
        base.RecyclePrivate();
    }
}
