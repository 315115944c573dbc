/// <summary>Owns the battle's level: calls its waves, its weather and its music, and ends the battle.</summary>
public partial class LevelManager : ManagerBase
{
    private const int PrologueLevel = 20100002;

    public Level? currentLevel;
    public BackgroundBase? bg;

    private BattleControlManager _battleControlManager = null!;
    private DataManager _dataManager = null!;
    private ReplayManager _replayManager = null!;
    private UnitManager _unitManager = null!;
    private BattleUIManager? _battleUIManager;
    private SoundManager? _soundManager;
    private WeatherManager? _weatherManager;
    private int _currentEnemyWave;
    private bool _isGameOver;

    /// <summary>The wave whose foes have come last, from 1 on; 0 before the first.</summary>
    public int currentEnemyWave => _currentEnemyWave;

    public bool IsGameOver => _isGameOver;

    public override void InitParams()
    {
        base.InitParams();
        _battleControlManager = Partner.Manager<BattleControlManager>();
        _dataManager = Partner.Manager<DataManager>();
        _replayManager = Partner.Manager<ReplayManager>();
        _unitManager = Partner.Manager<UnitManager>();
        _battleUIManager = Partner.ManagerOrNone<BattleUIManager>();
        _soundManager = Partner.ManagerOrNone<SoundManager>();
        _weatherManager = Partner.ManagerOrNone<WeatherManager>();
        _isGameOver = false;
        _isCameraStartBattle = false;
    }

    /// <summary>Makes the level and its background; -1 lets the level draw one.</summary>
    public void CreateLevel(int id, bool isLevelFinished, int bgId)
    {
        currentLevel = Partner.Factory<LevelFactory>().Produce(id) as Level ?? throw new InvalidOperationException($"The record {id} is no level.");
        currentLevel.isFinished = isLevelFinished;
        _currentEnemyWave = 0;
        if (bgId == -1)
        {
            var backgrounds = currentLevel.ca.bgIdList;
            bgId = backgrounds[(int)(backgrounds.Count * SafeMath.RandomSN() / 10000)].id.id;
        }
        _replayManager.SetReplayBgId(bgId);
        bg = Partner.Factory<BackgroundFactory>().Produce(bgId) as BackgroundBase;
    }

    /// <summary>Begins weather and music; the crew sets out.</summary>
    public void GameStart()
    {
        CreateWeather();
        PlayBGM();
    }

    public void PlayBGM()
    {
        if (currentLevel!.ca.bgmId.id is >= 1 and var id)
            _soundManager?.CreateSound(id, "")?.Play();
    }

    public bool isHaveNextWave() => currentLevel!.IsHaveNextWave(_currentEnemyWave);

    /// <summary>The middle of the fight that is on or comes next.</summary>
    public long GetFightAreaCenterX_SN() => currentLevel!.GetFightAreaCenter(Math.Max(0, _currentEnemyWave - 1));

    /// <summary>Ends the battle; every way out of it comes here. When it has ended already, this only clears the pauses.</summary>
    public void GameOver(bool isWin, bool isNeedReplay)
    {
        if (_isGameOver)
        {
            _battleControlManager.GameOver();
            return;
        }
        // A replay reaches an end within a step by itself. Any other end, such as the player leaving, has to be recorded.
        if (isNeedReplay && !_battleControlManager.Steps.IsUnderWay)
            _replayManager.AddNote(Replay.NoteKind.End, isWin ? 1 : 0, _battleControlManager.HasLeft ? 1 : 0);
        _isGameOver = true;
        _battleControlManager.GameOver();
        isWin |= currentLevel!.ca.isAlwaysWin;
        if (_replayManager.isReplay || !isNeedReplay)
            _replayManager.AfterReplayOver();
        else
            _replayManager.SetBattleResult(isWin);
        var screen = _battleUIManager?.battleUI;
        screen?.SetActive(false);
        _battleUIManager?.GameOver(isWin);
        if (isWin && currentLevel.ca.id == PrologueLevel && screen is not null)
            screen.ShowEndCG(PrologueOverCallback);
        else
            _replayManager.BattleFinish(_battleControlManager.GetBattleFrame(), isWin, false);
        Partner.ManagerOrNone<Q3AirManagerForSimulator>()?.SendArraySafe("BattleEnd", ["test"]);
    }

    public void PrologueOverCallback() => _replayManager.BattleFinish(_battleControlManager.GetBattleFrame(), true, true);
}
