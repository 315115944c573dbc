/// <summary>Something that a lesson waits for. This one never comes true; its subclasses listen to an event.</summary>
public class ConditionBase(ConditionBaseCA record) : Product(record)
{
    protected GuildanceManager guildanceManager = null!;
    protected EventManager eventManager = null!;
    protected BattleControlManager controlManager = null!;
    protected BattleUIManager? uiManager;
    protected Guildance? guildance;

    public bool bReached;

    public override void Init()
    {
        base.Init();
        guildanceManager = Partner.Manager<GuildanceManager>();
        eventManager = Partner.Manager<EventManager>();
        controlManager = Partner.Manager<BattleControlManager>();
        uiManager = Partner.ManagerOrNone<BattleUIManager>();
    }

    public override void InitParams()
    {
        base.InitParams();
        bReached = false;
    }

    /// <summary>Called when another condition of the lesson has come true. One that held only for a moment no longer does.</summary>
    public virtual void CheckCondition() => bReached = false;

    public void CheckAllConditions(ConditionBase condition)
    {
        if (guildance is { bGoing: false })
            guildance.UpgradeState(condition);
    }

    public bool GetState() => bReached;

    public void SetGuildance(Guildance guildance) => this.guildance = guildance;

    public override void RecyclePrivate()
    {
        guildance = null;
        base.RecyclePrivate();
    }

    protected void Reach()
    {
        bReached = true;
        CheckAllConditions(this);
    }

    protected void ReachIf(bool holds)
    {
        if (holds)
            Reach();
        else
            bReached = false;
    }
}

/// <summary>A condition that listens to an event without an argument.</summary>
public abstract class ConditionOnEvent(ConditionBaseCA record) : ConditionBase(record)
{
    protected abstract Enum_Event Event { get; }

    protected abstract void OnEvent();

    public override void InitParams()
    {
        base.InitParams();
        eventManager.AddListener(Event, OnEvent);
    }

    public override void RecyclePrivate()
    {
        eventManager.RemoveListener(Event, OnEvent);
        base.RecyclePrivate();
    }
}

/// <summary>A condition that listens to an event with an argument.</summary>
public abstract class ConditionOnEvent<T>(ConditionBaseCA record) : ConditionBase(record)
{
    protected abstract Enum_Event Event { get; }

    protected abstract void OnEvent(T news);

    public override void InitParams()
    {
        base.InitParams();
        eventManager.AddListener<T>(Event, OnEvent);
    }

    public override void RecyclePrivate()
    {
        eventManager.RemoveListener<T>(Event, OnEvent);
        base.RecyclePrivate();
    }
}
