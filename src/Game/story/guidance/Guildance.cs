/// <summary>A running lesson. It continues while the battle is paused.</summary>
public class Guildance(GuildanceCA record) : Product(record)
{
    private static GuildanceManager Lessons => Partner.Manager<GuildanceManager>();
    private static GuildanceConditionFactory LessonConditions => Partner.Factory<GuildanceConditionFactory>();
    private static GuildanceOrderFactory LessonOrders => Partner.Factory<GuildanceOrderFactory>();
    private static EventManager Events => Partner.Manager<EventManager>();

    private int _curOrderIndex;
    private OrderBase? _curOrder;
    private bool _isOrderDue;

    public readonly List<ConditionBase> conditions = [];

    /// <summary>Whether the conditions are being checked or the orders are running. No other check starts meanwhile.</summary>
    public bool bGoing;

    public new GuildanceCA ca => (GuildanceCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        foreach (var row in ca.conditionList)
        {
            var condition = (ConditionBase)LessonConditions.Produce(row.conditionID.id)!;
            condition.SetGuildance(this);
            conditions.Add(condition);
        }
        (_curOrderIndex, bGoing) = (0, false);
        OEF.Instance.AddCantPauseLink(this, Update);
    }

    /// <summary>Starts the orders if all conditions are met.</summary>
    /// <param name="condition">The condition that was just met, and isn't checked again.</param>
    public void UpgradeState(ConditionBase? condition)
    {
        bGoing = true;
        foreach (var other in conditions)
        {
            if (other == condition)
                continue;
            other.CheckCondition();
            if (other.bReached)
                continue;
            bGoing = false;
            return;
        }
        CreateOrder();
    }

    /// <summary>Starts the next order, or ends the lesson after the last.</summary>
    public void CreateOrder()
    {
        if (_curOrderIndex >= ca.orderList.Count)
        {
            Finish();
            return;
        }
        _curOrder = (OrderBase)LessonOrders.Produce(ca.orderList[_curOrderIndex].orderID.id)!;
        if (_curOrder is OrderRemoveGuildanceExceptSelf)
            Lessons.RemoveAllGuildanceExceptSefe(this);
        _isOrderDue = true;
        StartOrder();
    }

    public override void RecyclePrivate()
    {
        foreach (var condition in conditions)
            condition.Recycle();
        conditions.Clear();
        (_curOrder, bGoing) = (null, false);
        base.RecyclePrivate();
    }

    private void Finish()
    {
        Lessons.AddExcutedGuildance(ca.id);
        Lessons.RemoveGuildance(this);
        Events.Broadcast(Enum_Event.GuildanceCondition_Guildance);
    }

    private void StartOrder()
    {
        if (!_isOrderDue || _curOrder is not { CanStart: true } order)
            return;
        _isOrderDue = false;
        order.OnStart();
    }

    private void Update()
    {
        StartOrder();
        if (_curOrder is not { isEnd: true })
            return;
        _curOrder = null;
        _curOrderIndex++;
        CreateOrder();
    }
}

/// <summary>The record of a lesson in a battle: when all conditions are met, its orders run one after the other.</summary>
public class GuildanceCA : CABase
{
    [Summary(typeof(GuildanceFactory), nameof(GuildanceFactory.ShowConditionDetail))]
    [Property("条件列表")] public List<GuildanceConditionFVO> conditionList = [];

    [Summary(typeof(GuildanceFactory), nameof(GuildanceFactory.ShowOrderDetail))]
    [Property("命令列表")] public List<GuildanceOrderFVO> orderList = [];
}

public class GuildanceConditionFVO
{
    [Reference<GuildanceConditionFactory>("条件")] public FactoryOrder conditionID = new();
}

public class GuildanceOrderFVO
{
    [Reference<GuildanceOrderFactory>("命令")] public FactoryOrder orderID = new();
}
