/// <summary>A lesson under way. It goes on while the battle is paused.</summary>
public class Guildance(GuildanceCA record) : Product(record)
{
    private GuildanceManager _guildanceManager = null!;
    private GuildanceConditionFactory _conditionFactory = null!;
    private GuildanceOrderFactory _orderFactory = null!;
    private EventManager _eventManager = null!;
    private int _curOrderIndex;
    private OrderBase? _curOrder;

    public readonly List<ConditionBase> conditions = [];

    /// <summary>Set while the conditions are checked and while the orders run: no other check begins then.</summary>
    public bool bGoing;

    public new GuildanceCA ca => (GuildanceCA)base.ca;

    public override void Init()
    {
        base.Init();
        _guildanceManager = Partner.Manager<GuildanceManager>();
        _conditionFactory = Partner.Factory<GuildanceConditionFactory>();
        _orderFactory = Partner.Factory<GuildanceOrderFactory>();
        _eventManager = Partner.Manager<EventManager>();
    }

    public override void InitParams()
    {
        base.InitParams();
        foreach (var row in ca.conditionList)
        {
            var condition = (ConditionBase)_conditionFactory.Produce(row.conditionID.id)!;
            condition.SetGuildance(this);
            conditions.Add(condition);
        }
        (_curOrderIndex, bGoing) = (0, false);
        OEF.Instance.AddCantPauseLink(this, Update);
    }

    /// <summary>Begins when all conditions hold.</summary>
    /// <param name="condition">The one that has just come true, and isn't checked again.</param>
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
        _curOrder = (OrderBase)_orderFactory.Produce(ca.orderList[_curOrderIndex].orderID.id)!;
        if (_curOrder is OrderRemoveGuildanceExceptSelf)
            _guildanceManager.RemoveAllGuildanceExceptSefe(this);
        _curOrder.OnStart();
    }

    public override void RecyclePrivate()
    {
        foreach (var condition in conditions)
            condition.Recycle();
        conditions.Clear();
        OEF.Instance.Remove(this);
        (_curOrder, bGoing) = (null, false);
        base.RecyclePrivate();
    }

    private void Finish()
    {
        _guildanceManager.AddExcutedGuildance(ca.id);
        _guildanceManager.RemoveGuildance(this);
        _eventManager.Broadcast(Enum_Event.GuildanceCondition_Guildance);
    }

    private void Update()
    {
        if (_curOrder is not { isEnd: true })
            return;
        _curOrder = null;
        _curOrderIndex++;
        CreateOrder();
    }
}

/// <summary>A lesson of a battle: when all conditions hold, its orders run one after the other.</summary>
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
