/// <summary>Something that a lesson does.</summary>
public abstract class OrderBase(CABase record) : Product(record)
{
    protected BattleUIManager? _uiManager;
    protected GuildanceManager _guildanceManager = null!;
    protected UnitManager _unitManager = null!;
    protected CardFactory _cardFactory = null!;
    protected GuildanceOrderFactory _orderFactory = null!;
    protected BattleControlManager _battleControlManager = null!;

    /// <summary>The lesson may go on.</summary>
    public bool isEnd;

    public bool IsEnd => isEnd;

    /// <summary>The battle's screen; a battle may run without one.</summary>
    protected BattleUI? Hud => _uiManager?.battleUI;

    protected CardSystem? PlayerCards => _battleControlManager.currentPlayerTeamData?.cardSystem;

    public override void Init()
    {
        base.Init();
        _uiManager = Partner.ManagerOrNone<BattleUIManager>();
        _guildanceManager = Partner.ManagerOrNone<GuildanceManager>()!;
        _unitManager = Partner.Manager<UnitManager>();
        _cardFactory = Partner.Factory<CardFactory>();
        _orderFactory = Partner.Factory<GuildanceOrderFactory>();
        _battleControlManager = Partner.Manager<BattleControlManager>();
    }

    public override void InitParams()
    {
        base.InitParams();
        isEnd = false;
    }

    public abstract void OnStart();

    protected void End() => isEnd = true;
}

/// <summary>An order that is done as soon as it has begun.</summary>
public abstract class InstantOrder(CABase record) : OrderBase(record)
{
    public sealed override void OnStart()
    {
        End();
        Do();
    }

    protected abstract void Do();
}

/// <summary>An order that changes the battle. That happens between two of its frames, and its record repeats it there.</summary>
public abstract class BattleOrder(CABase record) : InstantOrder(record)
{
    internal abstract void Change();

    protected sealed override void Do() => _battleControlManager.Steps.Between(() =>
    {
        Partner.Manager<ReplayManager>().AddNote(Replay.NoteKind.Order, ca.id);
        Change();
    });
}
