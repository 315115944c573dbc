/// <summary>The battle's interface to Lua: takes the inputs of a battle, records its operations, plays replays and returns the result.</summary>
public partial class ReplayManager : ManagerBase
{
    /// <summary>The battle is a replay: the player only watches.</summary>
    public bool isReplay;

    public Replay replay = null!;

    /// <summary>The battle is a test, for which the test panel is shown.</summary>
    public bool isBattleTest;

    public bool isArena;

    /// <summary>The player's side.</summary>
    public int playerTeamNO = 1;

    public int enemyLevelMin;
    public int difficulty = 1;
    public int bgId = -1;
    public int enemyLevel;
    public int enemyRn;
    public int[]? weatherList;
    public int weatherCount;
    public long weatherRateSN;
    public int enemyLevelOffset;
    public int[]? secondWeatherList;
    public long weatherSecondRateSN;
    public int secondWeatherCount;

    /// <summary>The ids of the waves, separated by commas, when they are already drawn.</summary>
    public string? enemy_ids;

    private int _operationIndex;
    private int _noteIndex;
    private Replay.OperationLog _nextOperation;
    private Action? _callBack;
    private int _weatherId = -1;
    private int _secondWeatherId = -1;
    private int _backgroundId = -1;
    private Action<string, bool>? _battleFinishCallback;

    public override void Init()
    {
        base.Init();
        replay = new Replay();
    }

    public override void InitParams()
    {
        base.InitParams();
        _weatherId = _secondWeatherId = -1;
    }

    public override void Clear()
    {
        _callBack = null;
        _battleFinishCallback = null;
        weatherList = secondWeatherList = null;
        base.Clear();
    }

    public override void Destroy()
    {
        base.Destroy();
        replay.Destroy();
    }

    /// <summary>Starts a new record; the crews are added with <see cref="AddRole"/>.</summary>
    public void InitBattle(
        int levelId, int randomSeed, int playerLv, bool isLevelFinished, bool battleTest, int playerTeamNO, int enemyLevelMin, int difficulty, int backgroundId, int enemyLevel,
        int enemySeed, int[]? weatherIdList, long weatherRateSN, int enemyLevelOffset, int[]? secondWeatherList, long weatherSecondRateSN, int secondWeatherCount,
        int weatherCount, string? enemyIds)
    {
        replay.Clear();
        replay.inputs = new()
        {
            BackgroundId = backgroundId,
            Difficulty = difficulty,
            EnemyLevelMin = enemyLevelMin,
            EnemyLevel = enemyLevel,
            Weathers = BattleInputs.Join(weatherIdList),
            WeatherRateSN = weatherIdList is null ? 0 : weatherRateSN,
            SecondWeathers = BattleInputs.Join(secondWeatherList),
            SecondWeatherRateSN = secondWeatherList is null ? 0 : weatherSecondRateSN,
            SecondWeatherCount = secondWeatherList is null ? 0 : secondWeatherCount,
            EnemyIds = enemyIds ?? "",
        };
        replay.levelId = levelId;
        replay.isLevelFinished = isLevelFinished;
        replay.playerLv = playerLv;
        replay.randomSeed = randomSeed;
        isReplay = false;
        isBattleTest = battleTest;
        this.playerTeamNO = playerTeamNO;
        Take(replay.inputs);
        enemyRn = enemySeed;
        this.enemyLevelOffset = enemyLevelOffset;
        this.weatherCount = weatherCount;
    }

    /// <summary>Sets up a replay; the callback runs when it is over.</summary>
    public void SetReplay(string? replayInfo, Action? callBack)
    {
        _callBack = callBack;
        InitReplay(replayInfo);
    }

    /// <summary>Sets the callback for the end of a battle. It gets the result as JSON text, and whether the prologue has ended.</summary>
    public void RegBattleFinishCallback(Action<string, bool>? callback) => _battleFinishCallback = callback;

    public void SetReplayWeather(int weatherId) => _weatherId = weatherId;

    public void SetReplaySecondWeather(int weatherId) => _secondWeatherId = weatherId;

    public void SetReplayBgId(int backgroundId) => _backgroundId = backgroundId;

    /// <summary>Kept for Lua; does nothing.</summary>
    public void SaveReplay(bool isBug) { }

    public void SetBattleResult(bool isWin)
    {
        if (!isReplay)
            replay.isWin = isWin;
    }

    public void AfterReplayOver()
    {
        var callBack = _callBack;
        _callBack = null;
        callBack?.Invoke();
    }

    public void BattleFinish(int durationFrame, bool isWin, bool isPrologue)
    {
        if (_battleFinishCallback is null || Partner.Manager<BattleControlManager>().currentPlayerTeamData?.battleData is not { } data)
            return;
        var level = Partner.Manager<LevelManager>().currentLevel!;
        var result = data.GetBattleResult(
            durationFrame, isWin, level.GetCoreBuffStr(), level.GetWaveIdStr(), level.ca.mvpType, enemyLevelMin, enemyLevel, _weatherId, _secondWeatherId, _backgroundId);
        _battleFinishCallback(result, isPrologue);
    }

    private void InitReplay(string? replayInfo)
    {
        if (string.IsNullOrEmpty(replayInfo))
            return;
        // Read into a new record first, so that a malformed text leaves the old one unchanged.
        var read = new Replay();
        read.Deserialize(replayInfo);
        read.CheckRecords();
        replay = read;
        isReplay = true;
        isBattleTest = false;
        playerTeamNO = 1;
        Take(read.inputs);
        enemyRn = enemyLevelOffset = weatherCount = 0;
        RewindRecord();
    }

    private void Take(BattleInputs inputs)
    {
        bgId = inputs.BackgroundId;
        difficulty = inputs.Difficulty;
        enemyLevelMin = inputs.EnemyLevelMin;
        enemyLevel = inputs.EnemyLevel;
        weatherList = BattleInputs.Split(inputs.Weathers);
        weatherRateSN = inputs.WeatherRateSN;
        secondWeatherList = BattleInputs.Split(inputs.SecondWeathers);
        weatherSecondRateSN = inputs.SecondWeatherRateSN;
        secondWeatherCount = inputs.SecondWeatherCount;
        enemy_ids = inputs.EnemyIds;
    }
}
