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

    public override void RegProperties()
    {
        base.RegProperties();
        var used = RegProgress(Used, "使用卡牌数量");
        used.Reference("cardId", "指定卡牌|不填任意卡牌都算", nameof(CardFactory));
        used.Choice<Enum_Buff.JudgeType>("condition", "判断费用");
        used.Exact("cost_SN", "费用", "-1");
        used.Flag("isContinuous", "需要连续使用，否则重置进度", "false");
        RegProgress(Pressed, "刷新次数");
        RegCardTags(RegProgress($"{Discarded},{Exiled}", "比较卡牌数量"), "标签列表");
        RegProgress(Waited, "等待秒数");
        RegProgress(Absorbed, "护盾吸收总和");
        RegProgress(BuffLevel, "buff层数大于等于").Reference("buffFO", "指定Buff|满足数量触发队长卡", nameof(BuffFactory));
        var change = RegProgress(BuffChange, "Buff层数积累进度");
        change.Reference("buffFO", "要监控的Buff", nameof(BuffFactory));
        change.Flag("isPositive", "计算层数增加，增加1层进度+1", "false");
        change.Flag("isNegative", "计算层数减少，减少1层进度+1", "false");
        RegCardNum(RegProgress(CardNum, "这里写1就好了"));
        RegProgress(Shuffled, "洗牌次数");
        RegProgress(Charged, "充能次数");
        var killed = new ModSchema(this, Killed);
        killed.Reference("buffOwnerId", "技能释放者", nameof(UnitFactory));
        killed.Flag("OnlyEnemy", "必须是敌方单位|如果希望友方死亡也有效就不要勾", "True");
        RegProgress(Killed, "击杀次数");
        RegUsedByTag(new ModSchema(this, UsedByTag));
        var timed = new ModSchema(this, $"{UsedByTag},{BuffChange},{Healed},{Drawn},{Created}");
        timed.Flag("isTimeProg", "进度是否为CD", "false");
        timed.Whole("progAddNum", "满足一次条件增加的进度", "1");
        RegProgress(Energy, "目标费用", "0");
        RegProgress(Stunned, "眩晕次数", "0");
        RegProgress(Spent, "费用累计", "0");
        var counted = new ModSchema(this, $"{Drawn},{Created}");
        counted.Whole("progressMax", "数量", "1");
        RegCardTags(counted, "标签列表");
        new ModSchema(this, Drawn).Flag("isOnlyDeck", "仅牌库抽卡", "True");
        RegUnits(new ModSchema(this, $"{Fallen},{Healed}"));
    }

    private ModSchema RegProgress(string mods, string label, string otherwise = "1")
    {
        var schema = new ModSchema(this, mods);
        schema.Whole("progressMax", label + "|满足数量触发队长卡", otherwise);
        return schema;
    }

    private static void RegCardTags(ModSchema schema, string label, string key = "tagList", string typeKey = "tagType", string typeLabel = "检索方式")
    {
        schema.List<CardTagFVO>(key, label, "tagId");
        schema.Reference("tagId", "标签", nameof(TagFactory));
        schema.End();
        schema.Choice<Enum_Buff.CheckTagType>(typeKey, typeLabel);
    }

    private static void RegCardNum(ModSchema schema)
    {
        schema.Flag("isIncludeDeck", "包含牌库", "false");
        schema.Flag("isIncludeHand", "包含手牌", "false");
        schema.Flag("isIncludeGrave", "包含墓地", "false");
        RegCardTags(schema, "标签列表");
        schema.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        schema.Whole("cardNum", "卡牌数量", "0");
    }

    private static void RegUsedByTag(ModSchema schema)
    {
        schema.Whole("progressMax", "使用次数|必须使用指定Tag的卡牌,满足数量触发队长卡", "1");
        RegCardTags(schema, "标签列表|不填时使用任意卡牌都有效");
        RegCardTags(schema, "反向标签列表|使用包含列表中标签的卡牌无效", "reverseTagList", "reverseTagType", "反向检索方式");
        schema.Flag("isContinue", "连续使用|不满足条件需要重新累计", "false");
    }

    private static void RegUnits(ModSchema schema)
    {
        schema.Whole("progressMax", "数量", "1");
        schema.Choice<Enum_Unit.TargetType>("targetType", "目标类型");
        schema.List<UnitTagFVO>("tagList", "标签列表", "tagId");
        schema.Reference("tagId", "标签", nameof(TagFactory));
        schema.End();
        schema.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
    }
}
