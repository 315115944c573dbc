/// <summary>The records of conditions that charge leaders' cards.</summary>
public class LeaderCardConditionFactory : FactoryBase
{
    internal const string Used = "使用卡牌次数";
    internal const string Pressed = "手动弃牌次数";
    internal const string Discarded = "弃除指定Tag卡牌";
    internal const string Waited = "等待秒数";
    internal const string Absorbed = "友军护盾吸收";
    internal const string BuffLevel = "队长Buff层数";
    internal const string BuffChange = "玩家修改Buff层数";
    internal const string CardCount = "卡牌数量满足条件";
    internal const string Shuffled = "洗牌次数";
    internal const string Charged = "卡牌充能次数";
    internal const string Killed = "技能击杀次数";
    internal const string UsedByTag = "使用指定Tag卡牌";
    internal const string Energy = "当前可用费用";
    internal const string Stunned = "眩晕累计一定次数";
    internal const string Spent = "累计消耗费用";
    internal const string Exiled = "销毁指定Tag卡牌";

    /// <summary>The kinds that have a filter.</summary>
    internal const string Filtering = $"{Drawn},{Created},{Fallen},{Healed}";

    private const string Drawn = "累计入手卡牌数量";
    private const string Fallen = "符合筛选条件的单位死亡";
    private const string Healed = "治疗符合条件的单位";
    private const string Created = "生成符合条件的卡牌数量";

    internal override bool IsForBattle => true;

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
        RegMod(CardCount, typeof(LeaderCardConditionCardNumByTag), typeof(LeaderCardConditionCardNumByTagCA));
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
}
