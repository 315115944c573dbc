/// <summary>A condition of a lesson. This one is never met; its subclasses listen to events.</summary>
public class ConditionBase(ConditionBaseCA record) : Product(record)
{
    protected static GuildanceManager guildanceManager => Partner.Manager<GuildanceManager>();
    protected static EventManager eventManager => Partner.Manager<EventManager>();
    protected static BattleControlManager controlManager => Partner.Manager<BattleControlManager>();
    protected static BattleUIManager? uiManager => Partner.ManagerOrNone<BattleUIManager>();

    protected Guildance? guildance;

    public bool bReached;

    public override void InitParams()
    {
        base.InitParams();
        bReached = false;
    }

    /// <summary>Called when another condition of the lesson is met. By default, a condition holds only at its own event, so it is reset.</summary>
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
}
