/// <summary>The records of what a battle's lessons wait for.</summary>
public class GuildanceConditionFactory : FactoryBase
{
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

    public override void RegProperties()
    {
        base.RegProperties();
        For("低血量").Number("hpPercent", "血量低于", "0");
        var played = For("使用卡牌");
        played.List<ConditionUseCardFVO>("cardList", "标签列表", "cardID");
        played.Reference("cardID", "卡牌", "CardFactory");
        played.End();
        played.Flag("isNot", "不使用列表中卡牌", "False");
        For("获得卡牌").Reference("cardID", "卡牌", "CardFactory");
        For("执行过某引导").Reference("guildanceID", "引导", "GuildanceFactory");
        For("运行时间,点击任意区域").Whole("frame", "运行帧数", "1");
        For("运行时间").Line("特殊情况下勾选");
        For("运行时间").Flag("cantPause", "无视暂停|勾选前务必确保玩家不能手动暂停", "False");
        var place = For("指定区域使用卡牌");
        place.Number("position_x", "位置x");
        place.Number("position_y", "位置y");
        place.Number("half_height", "1/2高度");
        place.Number("half_width", "1/2宽度");
        place.Number("groundAreaPosition_x", "地面区域位置");
        place.Number("scale_x", "地面区域尺寸");
        For("切换指定动作").Reference("actionId", "动作Id", "UnitActionFactory");
        For("选择指定卡牌").Reference("cardID", "卡牌", "CardFactory");
    }

    private ModSchema For(string mods) => new(this, mods);
}
