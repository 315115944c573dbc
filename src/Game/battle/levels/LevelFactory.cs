using System.Globalization;
using System.Xml;

/// <summary>The records of battles.</summary>
public class LevelFactory : FactoryBase
{
    /// <summary>The factories whose records can be rewards.</summary>
    internal const string Things = "ItemFactory#SourceMaterialFactory#EquipmentFactory#ListFactory";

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
        GetMod("基础关卡")!.GetPrimaryPropertyVO("maxScore")!.SetOnEdit(SpreadScore);
        var schema = new ModSchema(this, "", after: nameof(LevelCA.enemyBookId));
        schema.Line("");
        schema.Line("掉落");
        RegReward(schema, nameof(LevelCA.firstPassAward), "首通奖励", Things + "#UnitFactory#HomeWeaponFactory");
        RegReward(schema, nameof(LevelCA.perfectAward), "首次完美通关奖励", Things + "#UnitFactory");
    }

    /// <summary>Registers a list of guaranteed rewards, whose rows need neither weights nor flags.</summary>
    internal static void RegReward(ModSchema schema, string key, string label, string factories)
    {
        schema.List<LevelDropFVO>(key, label, summary: RowText.Reward);
        schema.Reference("itemId", "物品id", factories);
        schema.Whole("num", "数量");
        schema.End();
    }

    // Calculates the scores of the ranks from the best one, by the shares in the default configuration.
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
