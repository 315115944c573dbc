/// <summary>The damage formula's constant of each level.</summary>
public class DamageFormulaConstantConfig(DamageFormulaConstantConfigCA ca) : ConfigBase<DamageFormulaConstantConfigCA>(ca);

/// <summary>The damage formula's constant of each level.</summary>
public class DamageFormulaConstantConfigCA : ConfigCA
{
    [Property("常量列表|index = 等级", Columns = "constantSN")] public List<DamageFormulaConstantFVO> constantList = [];
}

/// <summary>The constant of one level.</summary>
public class DamageFormulaConstantFVO
{
    [Property("常量")] public long constantSN = 10000;
}
