using System.Globalization;
using System.Xml;

/// <summary>The records of battles: their waves, places and rules.</summary>
public class LevelFactory : FactoryBase
{
    private const string Rewards = "ItemFactory#SourceMaterialFactory#EquipmentFactory#ListFactory#UnitFactory";

    public override void Init()
    {
        base.Init();
        nameCN = "关卡";
    }

    public override void RegMods()
    {
        RegMod("基础关卡", typeof(Level), typeof(LevelCA));
        RegMod("学院关卡", typeof(CollegeLevel), typeof(CollegeLevelCA));
        RegMod("资源关卡", typeof(ResourceLevel), typeof(ResourceLevelCA));
        RegMod("竞技场", typeof(ArenaLevel), typeof(ArenaLevelCA));
        RegMod("剧情关", typeof(PlotLevel), typeof(PlotLevelCA));
        RegMod("试炼场", typeof(TestLevel), typeof(TestLevelCA));
        RegMod("治安关卡", typeof(SecurityLevel), typeof(SecurityLevelCA));
        RegMod("防守关卡", typeof(LevelDefence), typeof(LevelDefenceCA));
        RegMod("无尽关卡", typeof(LevelTimeLimit), typeof(LevelTimeLimitCA));
        RegMod("作战中心", typeof(BattleCenterLevel), typeof(BattleCenterLevelCA));
        RegMod("随机波次关卡", typeof(LevelRandWave), typeof(LevelRandWaveCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        RegPlace(new ModSchema(this, ""));
        RegRandomWaves(new ModSchema(this, "治安关卡,随机波次关卡"));
        RegWavesAndTexts(new ModSchema(this, ""));
        RegRewards(new ModSchema(this, ""));
        RegRules(new ModSchema(this, ""));
    }

    private static void RegPlace(ModSchema schema)
    {
        schema.Flag("isMainChapter", "是主线关卡", "False");
        schema.Reference("chapterId", "所属章节", "ChapterFactory");
        schema.Flag("skipBattleRestricted", "禁止跳过战斗", "False");
        schema.Whole("energyStart", "开始消耗体力", "0");
        schema.Whole("energyEnd", "结算消耗体力", "0");
        schema.Whole("extraEnergy", "额外难度体力|难度提升一级，结算体力消耗增加对应数值", "0");
        schema.List<LevelBgFVO>("bgIdList", "地图列表|随机使用其中某个个战斗背景", "id");
        schema.Reference("id", "地图", "BackgroundFactory");
        schema.End();
        schema.Exact("weatherRateSN", "随机天气几率", "0");
        schema.List<LevelWeatherFVO>("weatherList", "随机天气列表", "weatherId");
        schema.Reference("weatherId", "天气id", "WeatherFactory");
        schema.End();
        schema.Reference("weatherId", "默认天气id", "WeatherFactory");
        schema.Line("音效");
        schema.Reference("bgmId", "BGM", "SoundFactory");
        schema.Line("战斗开始引导");
        schema.List<LevelGuildanceFVO>("guildanceListZero", "关卡开始引导列表", summary: RowText.Guidance);
        schema.Reference("guildanceID", "引导", "GuildanceFactory");
        schema.End();
        schema.Flag("isEnemyLvEquilsPlayer", "敌人等级自适应|敌人等级和玩家等级相同", "False");
        schema.Whole("enemyLvOffset", "敌人等级调整|开启自适应后生效", "0");
        schema.Whole("adaptLvSN", "敌人等级系数分母|开启自适应后生效", "1");
        schema.Flag("isCustomDifficulty", "开启难度选择|玩家可自行选择关卡难度", "False");
        schema.Whole("extraLevelOffset", "额外难度等级|难度提升一级，敌人等级增加对应数值");
        schema.Whole("recomGrade", "推荐等级");
        schema.Whole("expelNum", "提供驱逐度");
    }

    private static void RegRandomWaves(ModSchema schema)
    {
        schema.Whole("randWaveLimit", "随机波次上限", "3");
        schema.Whole("randWaveMinLimit", "随机波次下限", "1");
        schema.List<RandWaveFVO>("randWaveList", "波次列表", "waveListId");
        schema.Reference("waveListId", "随机波次", "ListFactory");
        schema.End();
    }

    private static void RegWavesAndTexts(ModSchema schema)
    {
        schema.List<LevelEnemyWaveFVO>("enemyWaveList", "敌人波次", "enemyWaveId");
        schema.Reference("enemyWaveId", "敌人波次", "EnemyWaveFactory");
        schema.End();
        schema.Line("-------副本-------------");
        schema.Word("bgResUrl", "副本背景素材");
        schema.Reference("insZoneBGMId", "副本BGM", "SoundFactory");
        schema.Line("关卡描述");
        schema.Reference("bossId", "BossId", "UnitFactory");
        schema.TranslatedText("description", "关卡描述");
        schema.Translated("levelName", "关卡名称");
        schema.Translated("levelChapter", "章节-关卡");
        schema.Line("解锁条件");
        schema.Whole("playerLevel", "玩家等级下限|大于等于这个等级出现这个关卡", "1");
        schema.Whole("playerLevelMax", "玩家等级上限|小于等于这个等级出现这个关卡", "9999");
        schema.Flag("specifiedLevelLogical", "关卡判断逻辑|打勾是且", "False");
        schema.List<SpecifiedLevelFVO>("specifiedLevelList", "指定关卡列表", "specifiedLevelId#specifiedLevelScore");
        schema.Reference("specifiedLevelId", "指定关卡Id", "LevelFactory");
        schema.Whole("specifiedLevelScore", "指定关卡评分", "0");
        schema.End();
        schema.Reference("enemyBookId", "敌人图鉴开启", "UnitFactory");
        schema.Line("");
    }

    private static void RegRewards(ModSchema schema)
    {
        schema.Line("掉落");
        schema.List<LevelDropFVO>("firstPassAward", "首通奖励", summary: RowText.Reward);
        schema.Reference("itemId", "物品id", Rewards + "#HomeWeaponFactory");
        schema.Whole("num", "数量", "0");
        schema.End();
        schema.List<LevelDropFVO>("perfectAward", "首次完美通关奖励", summary: RowText.Reward);
        schema.Reference("itemId", "物品id", Rewards);
        schema.Whole("num", "数量", "0");
        schema.End();
        schema.List<LevelDropNewFVO>("dropListNew", "掉落列表", "itemId#percent");
        RegChances(schema);
        schema.List<DropTableListFVO>("dropTableList", "掉落组列表", "listId");
        schema.Reference("listId", "掉落组id", "ListFactory");
        schema.End();
        schema.List<LevelDropNewFVO>("shareList", "案件分享额外掉落列表", "itemId#percent");
        RegChances(schema);
        schema.Line("评分规则");
        schema.Whole("maxScore", "最高分").SetOnEdit(SpreadScore);
        schema.List<LevelMaxScoreFVO>("maxScoreList", "最高分评分列表", "gradeLine");
        schema.Whole("gradeLine", "最高分分数线");
        schema.End();
    }

    private static void RegChances(ModSchema schema)
    {
        schema.Reference("itemId", "物品id", "ItemFactory#SourceMaterialFactory#EquipmentFactory#ListFactory");
        schema.Number("percent", "掉率|1就是100%掉落", "1");
        schema.Whole("numMin", "最小掉落数量", "0");
        schema.Whole("numMax", "最大掉落数量", "999");
        schema.End();
    }

    private static void RegRules(ModSchema schema)
    {
        schema.Line("预制角色");
        schema.List<LevelRoleFVO>("levelRoleList", "预制角色", "id");
        schema.Reference("id", "预制角色", "LevelRoleFactory");
        schema.End();
        schema.Whole("roleNumOffSet", "不可用角色数量", "0");
        schema.Line("常规战斗设置,已经通关过之后");
        schema.Flag("isUseScript", "使用战斗脚本", "False");
        schema.Flag("isUseLevelRole", "使用关卡预制角色", "False");
        schema.Flag("isAlwaysWin", "是否必胜|中途退出和全员阵亡时也按胜利结算", "False");
        schema.Whole("timeLimit", "限时帧数", "0");
        schema.Reference("paragraphId", "编队前剧情|进编队前播放一遍剧情", "ParagraphFactory");
        schema.Line("Lua配置");
        schema.List<LevelBuffFVO>("levelBuffList", "计数buff列表", "buffId");
        schema.Reference("buffId", "buff", "BuffFactory");
        schema.End();
        schema.Choice<MVPType>("mvpType", "MVP判定类型");
    }

    // The ranks' lines follow the best score by the shares of the default configuration.
    private static void SpreadScore(XmlElement row)
    {
        if (row["maxScoreList"] is not { } lines || !int.TryParse(row["maxScore"]?.InnerText, CultureInfo.InvariantCulture, out var best))
            return;
        var shares = DataManager.Current.defaultConfig?.ca.scoreRankComparison ?? [];
        for (var index = 0; index < lines.ChildNodes.Count; index++)
            if (lines.ChildNodes[index]?["gradeLine"] is { } line)
                line.InnerText = index < shares.Count ? $"{(int)(best * shares[index].score)}" : "0";
    }
}
