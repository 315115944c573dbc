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
    public int adaptLvSN;

    public bool isCustomDifficulty;
    public int extraLevelOffset;
    public int recomGrade;
    public int expelNum;
    public List<LevelEnemyWaveFVO> enemyWaveList = [];
    public int playerLevel;
    public int playerLevelMax;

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
    public string mvpType = "";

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
