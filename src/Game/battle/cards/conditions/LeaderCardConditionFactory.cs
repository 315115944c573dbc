/// <summary>What charges leaders' cards.</summary>
public class LeaderCardConditionFactory : FactoryBase
{
    private const string Used = "使用卡牌次数";
    private const string Pressed = "手动弃牌次数";
    private const string Discarded = "弃除指定Tag卡牌";
    private const string Waited = "等待秒数";
    private const string Absorbed = "友军护盾吸收";
    private const string BuffLevel = "队长Buff层数";
    private const string BuffChange = "玩家修改Buff层数";
    private const string CardNum = "卡牌数量满足条件";
    private const string Shuffled = "洗牌次数";
    private const string Charged = "卡牌充能次数";
    private const string Killed = "技能击杀次数";
    private const string UsedByTag = "使用指定Tag卡牌";
    private const string Energy = "当前可用费用";
    private const string Stunned = "眩晕累计一定次数";
    private const string Spent = "累计消耗费用";
    private const string Drawn = "累计入手卡牌数量";
    private const string Exiled = "销毁指定Tag卡牌";
    private const string Fallen = "符合筛选条件的单位死亡";
    private const string Healed = "治疗符合条件的单位";
    private const string Created = "生成符合条件的卡牌数量";

    public override void Init()
    {
        base.Init();
        nameCN = "队长卡触发条件";
    }

    public override void RegMods()
    {
        RegMod(Used, typeof(LeaderCardConditionUseCard), typeof(LeaderCardConditionUseCardCA));
        RegMod(Pressed, typeof(LeaderCardConditionPressDiscardBtn), typeof(LeaderCardConditionPressDiscardBtnCA));
        RegMod(Discarded, typeof(LeaderCardConditionDiscardCardByTag), typeof(LeaderCardConditionDiscardCardByTagCA));
        RegMod(Waited, typeof(LeaderCardConditionWaitSecond), typeof(LeaderCardConditionWaitSecondCA));
        RegMod(Absorbed, typeof(LeaderCardConditionAllyShieldAbsorb), typeof(LeaderCardConditionAllyShieldAbsorbCA));
        RegMod(BuffLevel, typeof(LeaderCardConditionLeaderBuffLevel), typeof(LeaderCardConditionLeaderBuffLevelCA));
        RegMod(BuffChange, typeof(LeaderCardConditionMakeBuffChange), typeof(LeaderCardConditionMakeBuffChangeCA));
        RegMod(CardNum, typeof(LeaderCardConditionCardNumByTag), typeof(LeaderCardConditionCardNumByTagCA));
        RegMod(Shuffled, typeof(LeaderCardConditionShuffle), typeof(LeaderCardConditionShuffleCA));
        RegMod(Charged, typeof(LeaderCardConditionCardCharge), typeof(LeaderCardConditionCardChargeCA));
        RegMod(Killed, typeof(LeaderCardConditionKillWithSkill), typeof(LeaderCardConditionKillWithSkillCA));
        RegMod(UsedByTag, typeof(LeaderCardConditionUseCardByTag), typeof(LeaderCardConditionUseCardByTagCA));
        RegMod(Energy, typeof(LeaderCardConditionAdjustCost), typeof(LeaderCardConditionAdjustCostCA));
        RegMod(Stunned, typeof(LeaderCardConditionAddStunTime), typeof(LeaderCardConditionAddStunTimeCA));
        RegMod(Spent, typeof(LeaderCardConditionAddCost), typeof(LeaderCardConditionAddCostCA));
        RegMod("不可使用", typeof(LeaderCardConditionBan), typeof(LeaderCardConditionBanCA));
        RegMod(Drawn, typeof(LeaderCardConditionDrawCardCount), typeof(LeaderCardConditionDrawCardCountCA));
        RegMod(Exiled, typeof(LeaderCardConditionExiledCardByTag), typeof(LeaderCardConditionExiledCardByTagCA));
        RegMod(Fallen, typeof(LeaderCardConditionUnitKilled), typeof(LeaderCardConditionUnitKilledCA));
        RegMod(Healed, typeof(LeaderCardConditionHealUnit), typeof(LeaderCardConditionHealUnitCA));
        RegMod(Created, typeof(LeaderCardConditionCreateCardCount), typeof(LeaderCardConditionCreateCardCountCA));
    }

    /// <summary>Each kind has a word of its own for what is counted.</summary>
    public override void RegProperties()
    {
        RegIdentity();
        RegPace($"{Healed},{Drawn},{Created}");
        RegProgress(Used, "使用卡牌数量");
        RegProgress(Pressed, "刷新次数");
        RegProgress($"{Discarded},{Exiled}", "比较卡牌数量");
        RegProgress(Waited, "等待秒数");
        RegProgress(Absorbed, "护盾吸收总和");
        RegProgress(BuffLevel, "buff层数大于等于");
        RegProgress(BuffChange, "Buff层数积累进度");
        RegProgress(CardNum, "这里写1就好了");
        RegProgress(Shuffled, "洗牌次数");
        RegProgress(Charged, "充能次数");
        RegProgress(UsedByTag, "使用次数", "必须使用指定Tag的卡牌,满足数量触发队长卡");
        RegProgress(Energy, "目标费用", otherwise: "0");
        RegProgress(Stunned, "眩晕次数", otherwise: "0");
        RegProgress(Spent, "费用累计", otherwise: "0");
        new ModSchema(this, $"{Drawn},{Created},{Fallen},{Healed}").Whole("progressMax", "数量", "1");
        RegFields();
        RegProgress(Killed, "击杀次数");
        RegPace($"{UsedByTag},{BuffChange}");
    }

    private void RegProgress(string mods, string label, string memo = "满足数量触发队长卡", string otherwise = "1") =>
        new ModSchema(this, mods).Whole("progressMax", $"{label}|{memo}", otherwise);

    private void RegPace(string mods)
    {
        var schema = new ModSchema(this, mods);
        schema.Flag("isTimeProg", "进度是否为CD", "false");
        schema.Whole("progAddNum", "满足一次条件增加的进度", "1");
    }
}
