/// <summary>Replaces a buff that its holder is about to get.</summary>
public class BuffChangeBuff(BuffChangeBuffCA ca) : BuffSustain(ca, "ExchangeBuff")
{
    public new BuffChangeBuffCA ca => (BuffChangeBuffCA)base.ca;

    /// <summary>Creates the replacement. Its owner is this buff's, its origin that of the replaced buff.</summary>
    internal BuffBase? Replace(IBuffSystem holder, PointSN positionSN, int from, int fromUnitSID) =>
        _buffFactory.Produce(ca.changeBuffId.id, owner, snapshot, action, holder, positionSN, isSkill, from, fromUnitSID);
}

/// <summary>The record of a buff that replaces another one.</summary>
public class BuffChangeBuffCA : BuffSustainCA
{
    [Heading(" 替换buff ")]
    [Reference<BuffFactory>("被替换的buff")] public FactoryOrder aimBuffId = new();

    [Reference<BuffFactory>("替换成的buff")] public FactoryOrder changeBuffId = new();
}

/// <summary>Makes its holder's next actions give another buff in place of one.</summary>
public class BuffExchangeInvalidBuff(BuffExchangeInvalidBuffCA ca) : BuffSustain(ca, "ExchangeInvalidBuff")
{
    public new BuffExchangeInvalidBuffCA ca => (BuffExchangeInvalidBuffCA)base.ca;
}

/// <summary>The record of a replaced buff of actions.</summary>
public class BuffExchangeInvalidBuffCA : BuffSustainCA
{
    [Heading(" 替换buff ")]
    [Reference<BuffFactory>("被替换的buff")] public FactoryOrder aimBuffId = new();

    [Reference<BuffFactory>("替换成的buff")] public FactoryOrder changeBuffId = new();
}
