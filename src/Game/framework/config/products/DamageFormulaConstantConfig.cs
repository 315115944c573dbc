/// <summary>The damage formula's constant of each level.</summary>
public class DamageFormulaConstantConfig(DamageFormulaConstantConfigCA ca) : ConfigBase<DamageFormulaConstantConfigCA>(ca);

/// <summary>The damage formula's constant of each level.</summary>
public class DamageFormulaConstantConfigCA : ConfigCA
{
    public List<DamageFormulaConstantFVO> constantList = [];
}

/// <summary>The constant of one level.</summary>
public class DamageFormulaConstantFVO
{
    public long constantSN;
}
