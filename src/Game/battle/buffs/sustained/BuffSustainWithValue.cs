/// <summary>A lasting buff with a value that is used up, such as a shield.</summary>
public class BuffSustainWithValue(BuffSustainWithValueCA ca, string effectType) : BuffSustain(ca, effectType)
{
    private long _seValueMax_SN;
    private long _skillRateSN;

    public new BuffSustainWithValueCA ca => (BuffSustainWithValueCA)base.ca;

    /// <summary>The remaining value.</summary>
    public long seValue_SN { get; private set; }

    /// <summary>The value of a replaced buff, which is added when this one starts.</summary>
    internal long InheritedSN { get; set; }

    public override void InitParams()
    {
        base.InitParams();
        InheritedSN = seValue_SN = _seValueMax_SN = 0;
    }

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        _skillRateSN = ParamOr(ca.skillRateTag, ca.skillRateFactorSN);
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        CountSEValueSN(target);
        if (InheritedSN != 0)
            AddSEValueSN(InheritedSN);
        return 0;
    }

    public override void Overlay(BuffSustain buff)
    {
        base.Overlay(buff);
        var other = (BuffSustainWithValue)buff;
        other.CountSEValueSN(target);
        switch (ca.overlayValueType)
        {
            case "Cover":
            case "UseBigger" when seValue_SN < other.seValue_SN:
            case "UseSmaller" when seValue_SN > other.seValue_SN:
                Fill(other.seValue_SN, other.seValue_SN);
                break;
            case "Add":
                Fill(seValue_SN + other.seValue_SN, _seValueMax_SN + other.seValue_SN);
                break;
        }
    }

    /// <summary>Calculates the full value for a holder, which needn't have the buff yet.</summary>
    public void CountSEValueSN(IBuffSystem? receiver)
    {
        var sourceSN = Formula.GetValueSN(ca.source, ca.customDataTag, SafeMath.safeNumberTime, snapshot!, receiver as Unit, owner);
        seValue_SN = _seValueMax_SN = CountSEValueSNPrivate(sourceSN, _skillRateSN);
        RecordShield(seValue_SN);
    }

    public long GetSEValuePercentSN() => SafeMath.Division(seValue_SN, _seValueMax_SN);

    /// <summary>Adds to the value, or removes from it. The buff ends when nothing is left.</summary>
    public void AddSEValueSN(long valueSN)
    {
        seValue_SN += valueSN;
        if (seValue_SN < 1 && !IsGone)
            RemoveLevels(Level, true);
    }

    /// <summary>Kept for existing callers; does nothing.</summary>
    public void PrintATKAndRate() { }

    protected virtual long CountSEValueSNPrivate(long atkSN, long skillRateSN) => SafeMath.Multiplication(atkSN, skillRateSN);

    private void Fill(long valueSN, long maxSN)
    {
        RecordShield(-seValue_SN);
        (seValue_SN, _seValueMax_SN) = (valueSN, maxSN);
        RecordShield(valueSN);
    }

    private void RecordShield(long valueSN)
    {
        if (this is not BuffShield || target is not Unit { Side: Enum_Unit.Side.Team1 } unit)
            return;
        if (Partner.Manager<BattleControlManager>().GetTeamData(unit.GetTeamNO())?.battleData is not { } statistics)
            return;
        statistics.RecordBattleFlow(BattleFlow.shield, valueSN, true);
        statistics.ResetShieldValue();
    }
}

/// <summary>The record of a lasting buff with a value.</summary>
public class BuffSustainWithValueCA : BuffSustainCA
{
    [Choice<Enum_Buff.DamageSource>("攻击来源")] public string source = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("技能倍率系数")] public long skillRateFactorSN = 10000;
    [Property("调整倍率标签")] public string skillRateTag = "";
    [Choice<Enum_Buff.OverlayValueType>("覆盖持续数值类型")] public string overlayValueType = nameof(Enum_Buff.OverlayValueType.NotChange);
}
