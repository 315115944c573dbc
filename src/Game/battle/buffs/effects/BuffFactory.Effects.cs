public partial class BuffFactory
{
    private void RegEffects()
    {
        var damage = For<BuffDamage>();
        damage.Choice<Enum_Buff.DamageType>("type", "伤害类型");
        damage.Flag("isHitSpakle", "开启击中闪烁", "true");
        var amount = For(typeof(BuffDamage), typeof(BuffShield));
        amount.Choice<Enum_Buff.DamageSource>("source", "攻击来源");
        amount.Word("customDataTag", "自定义数据标签");
        amount.Exact("skillRateFactorSN", "技能倍率系数", "1");
        amount.Word("skillRateTag", "调整倍率标签");
        For<BuffShield>().Choice<Enum_Buff.OverlayValueType>("overlayValueType", "覆盖持续数值类型");
        RegEnergyAndCards();
        var flinch = For<BuffStrikeAction>();
        flinch.Choice<Enum_Unit.ActionType>("actionType", "受击类型");
        flinch.Whole("stateFrameMax", "最大持续帧数", "0");
        For<BuffImmuneEffect>().Choice<Enum_Buff.BaseEffect>("immuneEffect", "免疫效果");
        For<BuffImmuneSpecialEffect>().Choice<Enum_Buff.SpecialEffect>("immuneEffect", "特殊效果");
        For<BuffImmuneById>().Reference("buff", "指定buff", nameof(BuffFactory));
    }

    private void RegEnergyAndCards()
    {
        var energy = For<BuffBattleCost>();
        energy.Choice<Enum_Buff.DamageSource>("costSource", "数据来源");
        energy.Word("customDataTag", "自定义数据标签");
        energy.Exact("costRate_SN", "倍率", "1");
        energy.Flag("bMore", "可超出上限", "False");
        energy.Flag("isRecord", "记录数据", "False");
        var draw = For<BuffDrawCardBase>();
        draw.Choice<Enum_Buff.CardSource>("cardSource", "抽卡来源", "OnlyDeck");
        draw.Exact("cardNum_SN", "抽卡数量", "1");
        draw.Word("cardNumRateTag", "抽卡数量标签");
        var create = For<BuffCreateCard>();
        create.Choice<Enum_Cards.CardPositionType>("destination", "位置");
        create.Choice<Enum_Buff.DamageSource>("source", "数据来源");
        create.Word("customDataTag", "自定义数据标签");
        create.Exact("rateFactorSN", "倍率", "1");
        create.Reference("drawCardId", "技能", nameof(SkillFactory));
    }
}
