/// <summary>Puts another buff in the place of one that its holder is about to get.</summary>
public class BuffChangeBuff(BuffChangeBuffCA ca) : BuffSustain(ca, "ExchangeBuff")
{
    public new BuffChangeBuffCA ca => (BuffChangeBuffCA)base.ca;

    /// <summary>The other buff. It acts for this one's owner, but comes from where the replaced one came from.</summary>
    internal BuffBase? Replace(IBuffSystem holder, PointSN positionSN, int from, int fromUnitSID) =>
        _buffFactory.Produce(ca.changeBuffId.id, owner, snapshot, action, holder, positionSN, isSkill, from, fromUnitSID);
}

/// <summary>The record of a buff that comes in place of another one.</summary>
public class BuffChangeBuffCA : BuffSustainCA
{
    [Heading(" 替换buff ")]
    [Reference<BuffFactory>("被替换的buff")] public FactoryOrder aimBuffId = new();

    [Reference<BuffFactory>("替换成的buff")] public FactoryOrder changeBuffId = new();
}

/// <summary>Lets its holder's next actions bring another buff in place of one.</summary>
public class BuffExchangeInvalidBuff(BuffExchangeInvalidBuffCA ca) : BuffSustain(ca, "ExchangeInvalidBuff")
{
    public new BuffExchangeInvalidBuffCA ca => (BuffExchangeInvalidBuffCA)base.ca;
}

/// <summary>The record of a buff that actions bring in place of another one.</summary>
public class BuffExchangeInvalidBuffCA : BuffSustainCA
{
    [Heading(" 替换buff ")]
    [Reference<BuffFactory>("被替换的buff")] public FactoryOrder aimBuffId = new();

    [Reference<BuffFactory>("替换成的buff")] public FactoryOrder changeBuffId = new();
}
