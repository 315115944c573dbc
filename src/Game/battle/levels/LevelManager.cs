/// <summary>Owns the battle's level: creates its waves, weather and music, and ends the battle.</summary>
public partial class LevelManager : ManagerBase
{
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static DataManager Data => Partner.Manager<DataManager>();
    private static ReplayManager Replays => Partner.Manager<ReplayManager>();
    private static UnitManager Units => Partner.Manager<UnitManager>();
    private static SoundManager? Sounds => Partner.ManagerOrNone<SoundManager>();
    private static WeatherManager? Weathers => Partner.ManagerOrNone<WeatherManager>();

    private const int PrologueLevel = 20100002;

    public Level? currentLevel;
    public BackgroundBase? bg;

    private int _currentEnemyWave;

    /// <summary>The number of the latest wave, from 1; 0 before the first.</summary>
    public int currentEnemyWave => _currentEnemyWave;

    public bool IsGameOver { get; private set; }

    public override void InitParams()
    {
        base.InitParams();
        IsGameOver = false;
        _isCameraStartBattle = false;
    }

    /// <summary>Creates the level and its background; -1 for a random one of the level's.</summary>
    public void CreateLevel(int id, bool isLevelFinished, int backgroundId)
    {
        currentLevel = Partner.Factory<LevelFactory>().Produce(id) as Level ?? throw new InvalidOperationException($"The record {id} is no level.");
        currentLevel.FollowBattle();
        currentLevel.isFinished = isLevelFinished;
        _currentEnemyWave = 0;
        if (backgroundId == -1)
        {
            var backgrounds = currentLevel.ca.bgIdList;
            backgroundId = backgrounds[(int)(backgrounds.Count * SafeMath.RandomSN() / 10000)].id.id;
        }
        Replays.SetReplayBgId(backgroundId);
        bg = Partner.Factory<BackgroundFactory>().Produce(backgroundId) as BackgroundBase;
    }

    /// <summary>Starts the weather and the music.</summary>
    public void GameStart()
    {
        CreateWeather();
        PlayBGM();
    }

    public void PlayBGM()
    {
        if (currentLevel!.ca.bgmId.id is >= 1 and var id)
            Sounds?.CreateSound(id, "")?.Play();
    }

    /// <summary>The last foe of the last wave has fallen, though it may still be falling, and some of the crew stand.</summary>
    public bool IsWon => !currentLevel!.IsHaveNextWave(_currentEnemyWave + 1) && Units.HaveFoesFallen && !Units.HasCrewFallen;

    public bool isHaveNextWave() => currentLevel!.IsHaveNextWave(_currentEnemyWave);

    /// <summary>The centre of the current or next fight.</summary>
    public long GetFightAreaCenterX_SN() => currentLevel!.GetFightAreaCenter(Math.Max(0, _currentEnemyWave - 1));

    /// <summary>Ends the battle; every end of a battle passes through here. Further calls only clear the pauses.</summary>
    public void GameOver(bool isWin, bool isNeedReplay)
    {
        if (IsGameOver)
        {
            Battle.GameOver();
            return;
        }
        // An end within a step follows from the replay. Any other end, such as the player leaving, has to be recorded.
        if (isNeedReplay && !Battle.Steps.IsUnderWay)
            Replays.AddNote(Replay.NoteKind.End, isWin ? 1 : 0, Battle.HasLeft ? 1 : 0);
        IsGameOver = true;
        Battle.GameOver();
        // A lesson would begin over the result.
        Partner.ManagerOrNone<GuildanceManager>()?.ClearGuildance();
        isWin |= currentLevel!.ca.isAlwaysWin;
        if (Replays.isReplay || !isNeedReplay)
            Replays.AfterReplayOver();
        else
            Replays.SetBattleResult(isWin);
        var screen = Battle.Screen;
        screen?.GameOver();
        if (isWin && currentLevel.ca.id == PrologueLevel && screen is not null)
            screen.ShowEndCG(PrologueOverCallback);
        else
            Replays.BattleFinish(Battle.GetBattleFrame(), isWin, false);
        Partner.ManagerOrNone<Q3AirManagerForSimulator>()?.SendArraySafe("BattleEnd", ["test"]);
    }

    public void PrologueOverCallback() => Replays.BattleFinish(Battle.GetBattleFrame(), true, true);
}
