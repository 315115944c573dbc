using System.Globalization;

/// <summary>One battle as it runs: its waves, its scripts, and what the player may do in it.</summary>
public partial class Level : Product
{
    protected static ReplayManager _replayManager => Partner.Manager<ReplayManager>();
    protected static EnemyWaveFactory _enemyWaveFactory => Partner.Factory<EnemyWaveFactory>();
    protected static BattleControlManager _battleControlManager => Partner.Manager<BattleControlManager>();
    protected static LevelManager _levelManager => Partner.Manager<LevelManager>();
    private static EventManager Events => Partner.Manager<EventManager>();
    private protected static UnitManager Units => Partner.Manager<UnitManager>();
    private static GuildanceManager? Lessons => Partner.ManagerOrNone<GuildanceManager>();
    private static CameraManager? Cameras => Partner.ManagerOrNone<CameraManager>();

    public const string UI_PATH = "UI/Squads/Squads";

    /// <summary>The lessons before the fight are over, or there were none. The fight begins with the next step.</summary>
    public bool isStartGuildanceFinish;

    /// <summary>The centre of each wave's fight.</summary>
    public List<long> fightAreaCenterList = [];

    public Action<object?, object?>? onEnd;
    public Action<object?, object?, bool>? onCancel;
    public object? context;

    private bool _isUseScript;
    private bool _isUseLevelRole;
    private bool _isCanQuit;
    private bool _isBattleStart;

    public Level(LevelCA ca) : base(ca) => CreateFightAreaCenter();

    public new LevelCA ca => (LevelCA)base.ca;

    /// <summary>Whether the player has won this battle before. The first time it always has its scripts and its own crew.</summary>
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
        _isBattleStart = false;
        CoreBuffCount = 0;
    }

    /// <summary>Called for the level that is fought. Those that only open their panel on the map have no battle to follow.</summary>
    internal virtual void FollowBattle() => Events.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, ListenerCallback);

    public virtual void CreateFightAreaCenter() => fightAreaCenterList.AddRange([0, 340000, 680000]);

    /// <summary>Further waves use the last centre.</summary>
    public virtual long GetFightAreaCenter(int wave) => fightAreaCenterList[Math.Min(wave, fightAreaCenterList.Count - 1)];

    public virtual int GetLevelWaveNum() => ca.enemyWaveList.Count;

    /// <summary>Whether a wave with that number exists; the first is 1.</summary>
    public virtual bool IsHaveNextWave(int currentEnemyWave) => currentEnemyWave - 1 < ca.enemyWaveList.Count;

    /// <summary>The record of a wave by its index from 0.</summary>
    public virtual EnemyWaveCA GetEnemyWaveCA(int waveIndex) => _enemyWaveFactory.GetCA<EnemyWaveCA>(ca.enemyWaveList[waveIndex].enemyWaveId.id)!;

    public virtual string GetWaveIdStr() => string.Join(',', ca.enemyWaveList.Select(wave => wave.enemyWaveId.id));

    public int GetCountdownFrame() => ca.timeLimit - _battleControlManager.GetBattleFrame();

    public bool HasTimeLimit() => ca.timeLimit > 0;

    /// <summary>The number of times that the level's own buffs were triggered.</summary>
    internal int CoreBuffCount { get; private set; }

    public string GetCoreBuffStr() => CoreBuffCount.ToString(CultureInfo.InvariantCulture);

    /// <summary>Opens the panel in which the player chooses a crew for this battle. The caller's arguments are appended to its JSON text.</summary>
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
        if (owner is null || (int)owner.Side != _replayManager.playerTeamNO || !IsCounted(buff.ca.id))
            return;
        CoreBuffCount++;
        var counted = owner switch
        {
            Player => owner.ca.id,
            Summon summon => summon.Owner?.ca.id ?? -1,
            _ => -1,
        };
        _battleControlManager.currentPlayerTeamData?.battleData?.AddCoreBuffCount(counted, buff.ca.id);
    }

    private bool IsCounted(int buffId)
    {
        foreach (var row in ca.levelBuffList)
            if (row.buffId.id == buffId)
                return true;
        return false;
    }
}

/// <summary>The record of a battle: its backgrounds, waves and rewards.</summary>
public class LevelCA : CABase
{
    [Obsolete, Property("是主线关卡")] public bool isMainChapter;
    [Reference<ChapterFactory>("所属章节")] public FactoryOrder chapterId = new();
    [Property("禁止跳过战斗")] public bool skipBattleRestricted;
    [Obsolete, Property("开始消耗体力")] public int energyStart;
    [Obsolete, Property("结算消耗体力")] public int energyEnd;
    [Obsolete, Property("额外难度体力|难度提升一级，结算体力消耗增加对应数值")] public int extraEnergy;

    [Property("地图列表|随机使用其中某个个战斗背景", Columns = "id")] public List<LevelBgFVO> bgIdList = [];
    [Property("随机天气几率")] public long weatherRateSN;
    [References<WeatherFactory>("随机天气列表", "天气id", Columns = "weatherId")] public List<LevelWeatherFVO> weatherList = [];
    [Reference<WeatherFactory>("默认天气id")] public FactoryOrder weatherId = new();

    [Heading("音效")]
    [Reference<SoundFactory>("BGM")] public FactoryOrder bgmId = new();

    [Heading("战斗开始引导")]
    [Summary(typeof(RowText), nameof(RowText.Guidance))]
    [Property("关卡开始引导列表")] public List<LevelGuildanceFVO> guildanceListZero = [];

    [Property("敌人等级自适应|敌人等级和玩家等级相同")] public bool isEnemyLvEquilsPlayer;
    [Property("敌人等级调整|开启自适应后生效")] public int enemyLvOffset;

    /// <summary>An integer, despite its name.</summary>
    [Property("敌人等级系数分母|开启自适应后生效")] public int adaptLvSN = 1;

    [Property("开启难度选择|玩家可自行选择关卡难度")] public bool isCustomDifficulty;
    [Property("额外难度等级|难度提升一级，敌人等级增加对应数值")] public int extraLevelOffset;
    [Property("推荐等级")] public int recomGrade;
    [Obsolete, Property("提供驱逐度")] public int expelNum;
    [Property("敌人波次", Columns = "enemyWaveId")] public List<LevelEnemyWaveFVO> enemyWaveList = [];

    [Heading("-------副本-------------")]
    [Obsolete, Property("副本背景素材")] public string bgResUrl = "";

    [Obsolete, Reference<SoundFactory>("副本BGM")] public FactoryOrder insZoneBGMId = new();

    [Heading("关卡描述")]
    [Obsolete, Reference<UnitFactory>("BossId")] public FactoryOrder bossId = new();

    [TranslatedText("关卡描述")] public string description = "";
    [Translated("关卡名称")] public string levelName = "";
    [Obsolete, Translated("章节-关卡")] public string levelChapter = "";

    [Heading("解锁条件")]
    [Obsolete, Property("玩家等级下限|大于等于这个等级出现这个关卡")] public int playerLevel = 1;

    [Obsolete, Property("玩家等级上限|小于等于这个等级出现这个关卡")] public int playerLevelMax = 9999;

    /// <summary>All listed levels must be cleared, not just one.</summary>
    [Obsolete, Property("关卡判断逻辑|打勾是且")] public bool specifiedLevelLogical;

    [Obsolete, Property("指定关卡列表", Columns = "specifiedLevelId#specifiedLevelScore")] public List<SpecifiedLevelFVO> specifiedLevelList = [];
    [ForBattle(false), Reference<UnitFactory>("敌人图鉴开启")] public FactoryOrder enemyBookId = new();
    [ByFactory] public List<LevelDropFVO> firstPassAward = [];
    [ByFactory] public List<LevelDropFVO> perfectAward = [];
    [Property("掉落列表", Columns = "itemId#percent")] public List<LevelDropNewFVO> dropListNew = [];
    [Obsolete("use dropListNew"), Property("掉落组列表", Columns = "listId")] public List<DropTableListFVO> dropTableList = [];

    [ListWithoutField("案件分享额外掉落列表", "shareList", typeof(LevelDropNewFVO), "itemId#percent")]
    [Heading("评分规则")]
    [Obsolete, Property("最高分")] public int maxScore;

    [Obsolete, Property("最高分评分列表", Columns = "gradeLine")] public List<LevelMaxScoreFVO> maxScoreList = [];

    [Heading("预制角色")]
    [Property("预制角色", Columns = "id")] public List<LevelRoleFVO> levelRoleList = [];

    [Property("不可用角色数量")] public int roleNumOffSet;

    [Heading("常规战斗设置,已经通关过之后")]
    [Property("使用战斗脚本")] public bool isUseScript;

    [Property("使用关卡预制角色")] public bool isUseLevelRole;
    [Property("是否必胜|中途退出和全员阵亡时也按胜利结算")] public bool isAlwaysWin;

    /// <summary>In battle frames; 0 for no limit.</summary>
    [Property("限时帧数")] public int timeLimit;

    [ForBattle(false), Reference<ParagraphFactory>("编队前剧情|进编队前播放一遍剧情")] public FactoryOrder paragraphId = new();

    [Heading("Lua配置")]
    [Property("计数buff列表", Columns = "buffId")] public List<LevelBuffFVO> levelBuffList = [];

    [Choice<MVPType>("MVP判定类型")] public string mvpType = nameof(MVPType.TotalDamage);
    [RegisteredByScripts] public string subHeading = "";
    [RegisteredByScripts] public int weatherLv;
    [RegisteredByScripts] public string saleLevelType = "";
    [RegisteredByScripts] public FactoryOrder levelCoreId = new();
}

/// <summary>A possible background of a battle.</summary>
public class LevelBgFVO
{
    [Reference<BackgroundFactory>("地图")] public FactoryOrder id = new();
}

/// <summary>A buff that a battle counts.</summary>
public class LevelBuffFVO
{
    [Reference<BuffFactory>("buff")] public FactoryOrder buffId = new();
}

/// <summary>A possible reward of a battle.</summary>
public class LevelDropNewFVO
{
    [Reference("物品id", LevelFactory.Things)] public FactoryOrder itemId = new();

    /// <summary>The probability; 1 for always.</summary>
    [Property("掉率|1就是100%掉落")] public double percent = 1;

    [Property("最小掉落数量")] public int numMin;
    [Property("最大掉落数量")] public int numMax = 999;
}

/// <summary>One wave of a battle.</summary>
public class LevelEnemyWaveFVO
{
    [Reference<EnemyWaveFactory>("敌人波次")] public FactoryOrder enemyWaveId = new();
}

/// <summary>The score that a rank requires.</summary>
public class LevelMaxScoreFVO
{
    [Obsolete, Property("最高分分数线")] public int gradeLine;
}

/// <summary>A crew member that a battle provides.</summary>
public class LevelRoleFVO
{
    [Reference<LevelRoleFactory>("预制角色")] public FactoryOrder id = new();
}

/// <summary>A battle, and the score in it, that opens another one.</summary>
public class SpecifiedLevelFVO
{
    [Obsolete, Reference<LevelFactory>("指定关卡Id")] public FactoryOrder specifiedLevelId = new();
    [Obsolete, Property("指定关卡评分")] public int specifiedLevelScore;
}

/// <summary>The rules for a battle's most valuable character.</summary>
public enum MVPType
{
    TotalDamage = 1,
    CoreCount = 2,
}

/// <summary>A reward of a battle.</summary>
public class LevelDropFVO
{
    [ForBattle(false), Reference("物品id", LevelFactory.Things)] public FactoryOrder itemId = new();
    [Property("数量")] public int num;
    [Property("权重")] public int weight;
    [Obsolete, Property("唯一掉落")] public bool isUnique;
}

/// <summary>A script that guides the player through a battle.</summary>
public class LevelGuildanceFVO
{
    [Reference<GuildanceFactory>("引导")] public FactoryOrder guildanceID = new();
}

/// <summary>A possible weather of a battle.</summary>
[Unexported]
public class LevelWeatherFVO
{
    [Reference<WeatherFactory>("天气")] public FactoryOrder weatherId = new();
}

/// <summary>A list of possible rewards.</summary>
public class DropTableListFVO
{
    [Obsolete, Reference<ListFactory>("掉落组id")] public FactoryOrder listId = new();
}
