/// <summary>The records of the conditions for a battle's lessons.</summary>
public class GuildanceConditionFactory : FactoryBase
{
    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "引导条件";
        (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (10, 10);
    }

    public override void RegMods()
    {
        RegMod("基础条件", typeof(ConditionBase), typeof(ConditionBaseCA));
        RegMod("低血量", typeof(ConditionHP), typeof(ConditionHPCA));
        RegMod("获得卡牌", typeof(ConditionGetCard), typeof(ConditionGetCardCA));
        RegMod("执行过某引导", typeof(ConditionGuild), typeof(ConditionGuildCA));
        RegMod("运行时间", typeof(ConditionTime), typeof(ConditionTimeCA));
        RegMod("使用卡牌", typeof(ConditionUseCard), typeof(ConditionUseCardCA));
        RegMod("点击任意区域", typeof(ConditionMouseDown), typeof(ConditionMouseDownCA));
        RegMod("指定区域使用卡牌", typeof(ConditionUseCardArea), typeof(ConditionUseCardAreaCA));
        RegMod("点击弃牌按钮", typeof(ConditionPressDiscardBtn), typeof(ConditionPressDiscardBtnCA));
        RegMod("切换指定动作", typeof(ConditionSwitchActionById), typeof(ConditionSwitchActionByIdCA));
        RegMod("队长技充能完毕", typeof(ConditionLeaderChargeOver), typeof(ConditionLeaderChargeOverCA));
        RegMod("确认弃牌", typeof(ConditionDiscardBtnConfirm), typeof(ConditionBaseCA));
        RegMod("选择指定卡牌", typeof(ConditionChooseCard), typeof(ConditionChooseCardCA));
    }
}
