/// <summary>Gives a buff to the units that its holder summons.</summary>
public class BuffSummonExtra(BuffSummonExtraCA ca) : BuffSustain(ca, "SummonExtra")
{
    public new BuffSummonExtraCA ca => (BuffSummonExtraCA)base.ca;
}

/// <summary>The record of a buff for newly summoned units.</summary>
public class BuffSummonExtraCA : BuffSustainCA
{
    [Reference<UnitFactory>("指定召唤物")] public FactoryOrder summonId = new();
    [Reference<BuffFactory>("附加buff")] public FactoryOrder buffId = new();
}
