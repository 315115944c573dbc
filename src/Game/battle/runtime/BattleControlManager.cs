/// <summary>Runs a battle: its frames, its states, both sides, and the slow motion while the player aims a card.</summary>
public partial class BattleControlManager : ManagerBase
{
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();
    private static DataManager Data => Partner.Manager<DataManager>();
    private static LevelManager Levels => Partner.Manager<LevelManager>();
    private static ReplayManager Replays => Partner.Manager<ReplayManager>();
    private static WeatherManager? Weathers => Partner.ManagerOrNone<WeatherManager>();
    private static LockStepManager? LockSteps => Partner.ManagerOrNone<LockStepManager>();
    private static Q3AirManagerForSimulator? Link => Partner.ManagerOrNone<Q3AirManagerForSimulator>();

    /// <summary>The sides by their number.</summary>
    public OrderedDictionary<int, TeamData> teamDataDic = null!;

    public TeamData? currentPlayerTeamData;

    /// <summary>Lessons reset this to reject the play of a card.</summary>
    public bool useSuccess;

    /// <summary>The discard button doesn't ask for confirmation.</summary>
    public bool forceHideDiscardTip;

    /// <summary>Set for a battle that must end within twenty minutes, pauses included.</summary>
    public string? levelKey;

    private int _battleFrame;
    private int _startFightDelayIndex;
    private int _victoryCountdown;

    internal IBattleScreen? Screen { get; set; }

    /// <summary>Decides in which steps the battle advances.</summary>
    internal BattleSteps Steps { get; private set; } = null!;

    /// <summary>Raised before each battle frame, for comparing battles frame by frame.</summary>
    internal event Action? Moving;

    public override void Init()
    {
        base.Init();
        useSuccess = true;
        teamDataDic = [];
        _chainPointLink = new LinkHead<ChainPoint>();
        _rollCounts = [];
        foundCardDic = [];
        curCardFountLimit = [];
        OEF.Instance.Add(this, Update);
        OEF.Instance.AddCantPauseLink(this, UpdateCantPause);
    }

    public override void InitParams()
    {
        base.InitParams();
        // Registered again, since a restart of the scene clears the frame lists.
        OEF.Instance.Add(this, Update);
        OEF.Instance.AddCantPauseLink(this, UpdateCantPause);
        InitBulletTime();
        Steps = new(this, Levels);
        _battleFrame = 0;
        currentState = State.FirstGuildance;
        isOpenCardChoosePanel = isOpenCardFoundPanel = isFightJustStart = isFightJustEnd = false;
        foreach (var side in new[] { Enum_Unit.Side.Team1, Enum_Unit.Side.Team2, Enum_Unit.Side.Team3, Enum_Unit.Side.TeamSys })
            if (!teamDataDic.ContainsKey((int)side))
                teamDataDic.Add((int)side, new TeamData(side, side == Enum_Unit.Side.Team1));
        _rollCounts.Clear();
        levelKey = CBus.Instance.luaEnv?.Get<string>("PlayerData.BattleInfo.levelKey");
        timer = 0;
        forceHideDiscardTip = false;
        foundCardDic = [];
        curCardFountLimit = [];
    }

    public override void Clear()
    {
        base.Clear();
        currentPlayerTeamData = null;
        foreach (var team in teamDataDic.Values)
            team.Destroy();
        teamDataDic.Clear();
        foundCardDic.Clear();
        curCardFountLimit.Clear();
        _offers.Clear();
        ClearChain();
        _battleFrame = 0;
        _rollCounts.Clear();
    }

    public int GetBattleFrame() => _battleFrame;

    /// <summary>Sets up the battle that the record describes. The order of the calls is fixed: each may draw random numbers, and replays rely on them.</summary>
    public void SetUp()
    {
        var replay = Replays.replay;
        SafeMath.SetRandomSeed(replay.randomSeed);
        Levels.CreateLevel(replay.levelId, replay.isLevelFinished, Replays.bgId);
        CurrentLevel.InitLevel();
        currentPlayerTeamData = GetTeamData(Replays.playerTeamNO);
    }

    /// <summary>Runs one step, in which the battle may or may not advance.</summary>
    public void Update()
    {
        if (Levels.IsGameOver)
            return;
        Steps.End();
        if (Steps.CanGoOn && Replays.isReplay)
            FollowRecord();
        if (!Steps.CanGoOn)
            return;
        LockSteps?.HandleReceived();
        Steps.Begin();
        if (Steps.IsMoving)
            Move();
        UpdateState();
        BulletTimeHandler();
    }

    /// <summary>Ends all pauses and slow motion once the battle is over.</summary>
    public void GameOver()
    {
        Steps.MoveOn();
        // No further frame would end it.
        InitBulletTime();
        OEF.Instance.EndPauses();
    }

    public void Pause(bool isPause) => OEF.Instance.sysPause.Set(this, isPause);

    /// <summary>Queues the operations of both sides for this frame.</summary>
    internal void QueueOperations(in Replay.OperationLog log)
    {
        if (log.cardIndex >= 0 || log.isRefreshCard || log.getTeamCardIndex >= 0)
            GetTeamData(1)?.QueueOperation(log.cardIndex, log.xSN, log.isRefreshCard, log.getTeamCardIndex);
        if (log.cardIndexTeam2 >= 0 || log.isRefreshCardTeam2 || log.getTeamCardIndexTeam2 >= 0)
            GetTeamData(2)?.QueueOperation(log.cardIndexTeam2, log.xSNTeam2, log.isRefreshCardTeam2, log.getTeamCardIndexTeam2);
    }

    private void Move()
    {
        Snapshots.Moment++;
        Moving?.Invoke();
        GetTeamData(1)?.Update(_battleFrame);
        GetTeamData(2)?.Update(_battleFrame);
        _battleFrame++;
    }
}
