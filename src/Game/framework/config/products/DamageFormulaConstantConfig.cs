/// <summary>The damage formula's constant of each level.</summary>
public class DamageFormulaConstantConfig : ConfigBase
{
    public new DamageFormulaConstantConfigCA ca = null!;

    public DamageFormulaConstantConfig(DamageFormulaConstantConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (DamageFormulaConstantConfigCA)base.ca;
    }
}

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
