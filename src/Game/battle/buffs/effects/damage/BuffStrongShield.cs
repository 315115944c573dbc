/// <summary>Caps the damage of each hit.</summary>
public class BuffStrongShield(BuffStrongShieldCA ca) : BuffSustain(ca, "StrongShield")
{
    private long _skillParamSN;

    public new BuffStrongShieldCA ca => (BuffStrongShieldCA)base.ca;

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        _skillParamSN = ParamOr(ca.skillParamTag, ca.skillParamSN);
    }

    /// <summary>The damage that passes the cap.</summary>
    public long Count(long damageSN, long hpMaxSN, BuffDamage buff)
    {
        var capSN = SafeMath.Multiplication(hpMaxSN, _skillParamSN);
        if (damageSN <= 0 || capSN >= damageSN)
            return damageSN;
        if (ca.buffId.id > 0)
            AddNext(ca.buffId.id, target);
        return ca.isImmune ? 0 : Math.Max(capSN, SafeMath.safeNumberTime);
    }
}

/// <summary>The record of a cap on hits.</summary>
public class BuffStrongShieldCA : BuffSustainCA
{
    /// <summary>The largest share of the maximum hit points that one hit may take.</summary>
    [Property("单次承害%")] public long skillParamSN;

    [Property("标签参数")] public string skillParamTag = "";
    [Reference<BuffFactory>("触发Buff")] public FactoryOrder buffId = new();

    /// <summary>A hit above the cap deals no damage.</summary>
    [Property("免疫本次伤害")] public bool isImmune;
}
