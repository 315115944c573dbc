/// <summary>What its holder calls comes with another buff.</summary>
public class BuffSummonExtra(BuffSummonExtraCA ca) : BuffSustain(ca, "SummonExtra")
{
    public new BuffSummonExtraCA ca => (BuffSummonExtraCA)base.ca;
}

/// <summary>The record of what creatures bring with them.</summary>
public class BuffSummonExtraCA : BuffSustainCA
{
    [Reference<UnitFactory>("指定召唤物")] public FactoryOrder summonId = new();
    [Reference<BuffFactory>("附加buff")] public FactoryOrder buffId = new();
}
