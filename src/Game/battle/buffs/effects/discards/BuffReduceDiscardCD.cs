/// <summary>Shortens the cooldown of the discard button.</summary>
public class BuffReduceDiscardCD(BuffReduceDiscardCDCA ca) : BuffBase(ca)
{
    public new BuffReduceDiscardCDCA ca => (BuffReduceDiscardCDCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var frames = Formula.GetValueSN(ca.costSource, ca.customDataTag, ca.costRate_SN, snapshot!, target, owner);
        Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.AddDiscardInterval(SafeMath.SafeNumberToInt(frames));
        return 0;
    }
}

/// <summary>The record of a shorter cooldown of the discard button.</summary>
public class BuffReduceDiscardCDCA : BuffBaseCA
{
    [Choice<Enum_Buff.DamageSource>("数据来源")] public string costSource = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("倍率")] public long costRate_SN = 10000;
}
