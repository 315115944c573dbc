using System.Globalization;

/// <summary>One battle as it runs: its waves, its scripts, and what the player may do in it.</summary>
public partial class Level : Product
{
    public const string UI_PATH = "UI/Squads/Squads";

    /// <summary>The wave's opening has ended, and no script has said so.</summary>
    public bool isStartGuildanceFinish;

    /// <summary>Where each wave is fought.</summary>
    public List<long> fightAreaCenterList = [];

    public Action<object?, object?>? onEnd;
    public Action<object?, object?, bool>? onCancel;
    public object? context;

    protected ReplayManager _replayManager = null!;
    protected EnemyWaveFactory _enemyWaveFactory = null!;
    protected BattleControlManager _battleControlManager = null!;
    protected LevelManager _levelManager = null!;

    private readonly Dictionary<int, int> _buffCountDic = [];
    private EventManager _eventManager = null!;
    private UnitManager _unitManager = null!;
    private GuildanceManager? _guildanceManager;
    private CameraManager? _cameraManager;
    private BattleUIManager? _battleUIManager;
    private bool _isUseScript;
    private bool _isUseLevelRole;
    private bool _isCanQuit;
    private bool _isBattleStart;

    public Level(LevelCA ca) : base(ca) => CreateFightAreaCenter();

    public new LevelCA ca => (LevelCA)base.ca;

    /// <summary>Says whether the player has won this battle before; a first time always has its scripts and its own crew.</summary>
    public bool isFinished
    {
        set
        {
            _isUseLevelRole = !value || ca.isUseLevelRole;
            _isUseScript = !value || ca.isUseScript;
            _isCanQuit = value || !ca.skipBattleRestricted;
        }
    }

    public bool isUseScript => _isUseScript;

    public bool isUseLevelRole => _isUseLevelRole;

    public bool isCanQuit => _isCanQuit;

    public override void InitParams()
    {
        base.InitParams();
        _replayManager = Partner.Manager<ReplayManager>();
        _enemyWaveFactory = Partner.Factory<EnemyWaveFactory>();
        _eventManager = Partner.Manager<EventManager>();
        // The map makes levels too, where there is no battle. Those are never fought.
        _battleControlManager = Partner.ManagerOrNone<BattleControlManager>()!;
        _levelManager = Partner.ManagerOrNone<LevelManager>()!;
        _unitManager = Partner.ManagerOrNone<UnitManager>()!;
        _guildanceManager = Partner.ManagerOrNone<GuildanceManager>();
        _cameraManager = Partner.ManagerOrNone<CameraManager>();
        _battleUIManager = Partner.ManagerOrNone<BattleUIManager>();
        _isBattleStart = false;
        _buffCountDic.Clear();
        foreach (var counted in ca.levelBuffList)
            _buffCountDic[counted.buffId.id] = 0;
        _eventManager.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, ListenerCallback);
    }

    public override void RecyclePrivate()
    {
        _eventManager.RemoveListener<BuffBase>(Enum_Event.OnBuffTrigger, ListenerCallback);
        _buffCountDic.Clear();
        _guildanceManager = null;
        _cameraManager = null;
        _battleUIManager = null;
        base.RecyclePrivate();
    }

    public virtual void CreateFightAreaCenter() => fightAreaCenterList.AddRange([0, 340000, 680000]);

    /// <summary>Further waves are fought where the last one was.</summary>
    public virtual long GetFightAreaCenter(int wave) => fightAreaCenterList[Math.Min(wave, fightAreaCenterList.Count - 1)];

    public virtual int GetLevelWaveNum() => ca.enemyWaveList.Count;

    /// <summary>Whether there is a wave of that number; the first is 1.</summary>
    public virtual bool IsHaveNextWave(int currentEnemyWave) => currentEnemyWave - 1 < ca.enemyWaveList.Count;

    /// <summary>The record of a wave; the first is 0.</summary>
    public virtual EnemyWaveCA GetEnemyWaveCA(int waveIndex) => _enemyWaveFactory.GetCA<EnemyWaveCA>(ca.enemyWaveList[waveIndex].enemyWaveId.id)!;

    public virtual string GetWaveIdStr() => string.Join(',', ca.enemyWaveList.Select(wave => wave.enemyWaveId.id));

    public int GetCountdownFrame() => ca.timeLimit - _battleControlManager.GetBattleFrame();

    public bool HasTimeLimit() => ca.timeLimit > 0;

    /// <summary>How often the level's own buffs have worked.</summary>
    public string GetCoreBuffStr() => _buffCountDic.Values.Sum().ToString(CultureInfo.InvariantCulture);

    /// <summary>Opens the panel in which the player chooses a crew for this battle. What the caller adds continues the JSON text.</summary>
    public override object? OnApply(object? context, object? args, Action<object?, object?>? onEnd, Action<object?, object?, bool>? onCancel, Action<object?, Exception>? onError)
    {
        this.onEnd = onEnd;
        this.onCancel = onCancel;
        this.context = context;
        OpenPanel(this, UI_PATH, $$"""{"levelId":{{ca.id}},"Current":"Chapter", "squadIndex":1,"hasOpenThreeView":"false{{args}}"}""", onError);
        return null;
    }

    internal static void OpenPanel(Product sender, string path, string text, Action<object?, Exception>? onError)
    {
        try
        {
            var panels = Partner.Manager<UIManager>();
            panels.Open(path, text);
            if (panels.GetPanel(path) is null)
                onError?.Invoke(sender, new InvalidOperationException($"There is no panel \"{path}\"."));
        }
        catch (Exception failure) when (onError is not null)
        {
            onError(sender, failure);
        }
    }

    private void ListenerCallback(BuffBase buff)
    {
        var owner = buff.owner;
        if (owner is null || (int)owner.Side != _replayManager.playerTeamNO || !_buffCountDic.TryGetValue(buff.ca.id, out var count))
            return;
        _buffCountDic[buff.ca.id] = count + 1;
        var counted = owner switch
        {
            Player => owner.ca.id,
            Summon summon => summon.Owner?.ca.id ?? -1,
            _ => -1,
        };
        _battleControlManager.currentPlayerTeamData?.battleData?.AddCoreBuffCount(counted, buff.ca.id);
        _battleUIManager?.battleUI?.coreBuff?.RefreshCount();
    }
}

/// <summary>One battle: where it happens, who comes, what it gives.</summary>
public class LevelCA : CABase
{
    public bool isMainChapter;
    public string subHeading = "";
    public int energyStart;
    public int energyEnd;
    public int extraEnergy;
    public List<LevelBgFVO> bgIdList = [];
    public FactoryOrder bgmId = new();
    public List<LevelGuildanceFVO> guildanceListZero = [];
    public bool isEnemyLvEquilsPlayer;
    public int enemyLvOffset;

    /// <summary>A whole number in spite of its name.</summary>
    public int adaptLvSN = 1;

    public bool isCustomDifficulty;
    public int extraLevelOffset;
    public int recomGrade;
    public int expelNum;
    public List<LevelEnemyWaveFVO> enemyWaveList = [];
    public int playerLevel = 1;
    public int playerLevelMax = 9999;

    /// <summary>All listed levels must be cleared, not just one.</summary>
    public bool specifiedLevelLogical;

    public List<SpecifiedLevelFVO> specifiedLevelList = [];
    public FactoryOrder enemyBookId = new();
    public List<LevelDropFVO> firstPassAward = [];
    public List<LevelDropFVO> perfectAward = [];
    public List<LevelDropNewFVO> dropListNew = [];
    public List<DropTableListFVO> dropTableList = [];
    public long weatherRateSN;
    public List<LevelWeatherFVO> weatherList = [];
    public FactoryOrder weatherId = new();
    public int weatherLv;
    public int maxScore;
    public List<LevelMaxScoreFVO> maxScoreList = [];
    public FactoryOrder bossId = new();
    public string description = "";
    public string levelName = "";
    public string levelChapter = "";
    public List<LevelRoleFVO> levelRoleList = [];
    public int roleNumOffSet;
    public bool skipBattleRestricted;
    public bool isUseScript;
    public bool isUseLevelRole;
    public FactoryOrder chapterId = new();

    /// <summary>In battle frames; 0 means none.</summary>
    public int timeLimit;

    public FactoryOrder paragraphId = new();
    public string bgResUrl = "";
    public FactoryOrder insZoneBGMId = new();
    public string saleLevelType = "";
    public List<LevelBuffFVO> levelBuffList = [];
    public bool isAlwaysWin;

    /// <summary>A name of <see cref="MVPType"/>.</summary>
    public string mvpType = nameof(MVPType.TotalDamage);

    public FactoryOrder levelCoreId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var background in bgIdList)
            handler.AddId(background.id.id);
        handler.AddId(bgmId);
        foreach (var guidance in guildanceListZero)
            handler.AddId(guidance.guildanceID);
        foreach (var wave in enemyWaveList)
            handler.AddId(wave.enemyWaveId);
        handler.AddId(weatherId);
        foreach (var weather in weatherList)
            handler.AddId(weather.weatherId);
    }
}

/// <summary>A background that a battle may have.</summary>
public class LevelBgFVO
{
    public FactoryOrder id = new();
}

/// <summary>A buff that a battle counts.</summary>
public class LevelBuffFVO
{
    public FactoryOrder buffId = new();
}

/// <summary>Something that a battle may give.</summary>
public class LevelDropNewFVO
{
    public FactoryOrder itemId = new();

    /// <summary>1 means always.</summary>
    public double percent = 1;

    public int numMin;
    public int numMax = 999;
}

/// <summary>One wave of a battle.</summary>
public class LevelEnemyWaveFVO
{
    public FactoryOrder enemyWaveId = new();
}

/// <summary>The score that a rank takes.</summary>
public class LevelMaxScoreFVO
{
    public int gradeLine;
}

/// <summary>One of the crew that a battle brings along.</summary>
public class LevelRoleFVO
{
    public FactoryOrder id = new();
}

/// <summary>A battle, and the score in it, that opens another one.</summary>
public class SpecifiedLevelFVO
{
    public FactoryOrder specifiedLevelId = new();
    public int specifiedLevelScore;
}
