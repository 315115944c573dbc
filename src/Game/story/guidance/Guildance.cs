/// <summary>A lesson under way. It goes on while the battle is paused.</summary>
public class Guildance(GuildanceCA record) : Product(record)
{
    private GuildanceManager guildanceManager = null!;
    private GuildanceConditionFactory conditionFactory = null!;
    private GuildanceOrderFactory orderFactory = null!;
    private EventManager eventManager = null!;
    private int curOrderIndex;
    private OrderBase? curOrder;

    public readonly List<ConditionBase> conditions = [];

    /// <summary>Set while the conditions are looked at and while the orders run: nobody asks for another look then.</summary>
    public bool bGoing;

    public new GuildanceCA ca => (GuildanceCA)base.ca;

    public override void Init()
    {
        base.Init();
        guildanceManager = Partner.Manager<GuildanceManager>();
        conditionFactory = Partner.Factory<GuildanceConditionFactory>();
        orderFactory = Partner.Factory<GuildanceOrderFactory>();
        eventManager = Partner.Manager<EventManager>();
    }

    public override void InitParams()
    {
        base.InitParams();
        foreach (var row in ca.conditionList)
        {
            var condition = (ConditionBase)conditionFactory.Produce(row.conditionID.id)!;
            condition.SetGuildance(this);
            conditions.Add(condition);
        }
        (curOrderIndex, bGoing) = (0, false);
        OEF.Instance.AddCantPauseLink(this, Update);
    }

    /// <summary>Begins when all conditions hold.</summary>
    /// <param name="condition">The one that has just come true, and isn't asked again.</param>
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
        if (curOrderIndex >= ca.orderList.Count)
        {
            Finish();
            return;
        }
        curOrder = (OrderBase)orderFactory.Produce(ca.orderList[curOrderIndex].orderID.id)!;
        if (curOrder is OrderRemoveGuildanceExceptSelf)
            guildanceManager.RemoveAllGuildanceExceptSefe(this);
        curOrder.OnStart();
    }

    public override void RecyclePrivate()
    {
        foreach (var condition in conditions)
            condition.Recycle();
        conditions.Clear();
        OEF.Instance.Remove(this);
        (curOrder, bGoing) = (null, false);
        base.RecyclePrivate();
    }

    private void Finish()
    {
        guildanceManager.AddExcutedGuildance(ca.id);
        guildanceManager.RemoveGuildance(this);
        eventManager.Broadcast(Enum_Event.GuildanceCondition_Guildance);
    }

    private void Update()
    {
        if (curOrder is not { isEnd: true })
            return;
        curOrder = null;
        curOrderIndex++;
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

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in conditionList)
            handler.AddId(row.conditionID);
        foreach (var row in orderList)
            handler.AddId(row.orderID);
    }
}

public class GuildanceConditionFVO
{
    [Reference<GuildanceConditionFactory>("条件")] public FactoryOrder conditionID = new();
}

public class GuildanceOrderFVO
{
    [Reference<GuildanceOrderFactory>("命令")] public FactoryOrder orderID = new();
}
