/// <summary>A step of a lesson in a battle.</summary>
public abstract class OrderBase(CABase record) : Product(record)
{
    protected static BattleUIManager? _uiManager => Partner.ManagerOrNone<BattleUIManager>();
    protected static GuildanceManager _guildanceManager => Partner.Manager<GuildanceManager>();
    protected static UnitManager _unitManager => Partner.Manager<UnitManager>();
    protected static CardFactory _cardFactory => Partner.Factory<CardFactory>();
    protected static GuildanceOrderFactory _orderFactory => Partner.Factory<GuildanceOrderFactory>();
    protected static BattleControlManager _battleControlManager => Partner.Manager<BattleControlManager>();

    /// <summary>Whether the lesson can continue with its next order.</summary>
    public bool isEnd;

    public bool IsEnd => isEnd;

    /// <summary>Whether it can start now; otherwise the lesson waits.</summary>
    internal virtual bool CanStart => true;

    /// <summary>The battle's screen; a battle may run without one.</summary>
    protected BattleUI? Hud => _uiManager?.battleUI;

    protected CardSystem? PlayerCards => _battleControlManager.currentPlayerTeamData?.cardSystem;

    public override void InitParams()
    {
        base.InitParams();
        isEnd = false;
    }

    public abstract void OnStart();

    protected void End() => isEnd = true;
}

/// <summary>An order that ends as soon as it has started.</summary>
public abstract class InstantOrder(CABase record) : OrderBase(record)
{
    public sealed override void OnStart()
    {
        End();
        Do();
    }

    protected abstract void Do();
}

/// <summary>An order that changes the battle. It runs between two frames of the battle, and replays repeat it there.</summary>
public abstract class BattleOrder(CABase record) : InstantOrder(record)
{
    internal abstract void Change();

    protected sealed override void Do() => _battleControlManager.Steps.Between(() =>
    {
        Partner.Manager<ReplayManager>().AddNote(Replay.NoteKind.Order, ca.id);
        Change();
    });
}
