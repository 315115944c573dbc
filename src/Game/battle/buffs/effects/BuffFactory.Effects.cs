public partial class BuffFactory
{
    private void RegEffects()
    {
        var damage = For<BuffDamage>();
        damage.Choice<Enum_Buff.DamageType>("type", "伤害类型");
        damage.Choice<Enum_Buff.DamageSource>("source", "攻击来源");
        damage.Exact("skillRateFactorSN", "技能倍率系数", "1");
        damage.Flag("isHitSpakle", "开启击中闪烁", "true");
        var flinch = For<BuffStrikeAction>();
        flinch.Choice<Enum_Unit.ActionType>("actionType", "受击类型");
        flinch.Whole("stateFrameMax", "最大持续帧数", "0");
        For<BuffImmuneEffect>().Choice<Enum_Buff.BaseEffect>("immuneEffect", "免疫效果");
        For<BuffImmuneSpecialEffect>().Choice<Enum_Buff.SpecialEffect>("immuneEffect", "特殊效果");
        For<BuffImmuneById>().Reference("buff", "指定buff", nameof(BuffFactory));
    }
}
