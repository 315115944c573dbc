/// <summary>No hit on its holder is worth more than this.</summary>
public class BuffTSetMaxDamage(BuffTSetMaxDamageCA ca) : BuffSustain(ca, "SetMaxDamage")
{
    public new BuffTSetMaxDamageCA ca = ca;

    public long GetValueSN()
    {
        if (target is null)
            return 0;
        if (ca.source == "FixedValue")
            return ParamOr(ca.skillRateTag, ca.skillRateFactorSN);
        var isCustom = ca.source == "CustomData";
        return Formula.GetValueSNBySource(isCustom ? ca.customDataTag : ca.source, ca.skillRateFactorSN, snapshot!, isCustom, target, owner);
    }
}
