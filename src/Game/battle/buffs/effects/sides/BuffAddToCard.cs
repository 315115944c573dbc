/// <summary>Gives a buff to the card that the action targets.</summary>
public class BuffAddToCard(BuffAddToCardCA ca) : BuffBase(ca)
{
    public new BuffAddToCardCA ca => (BuffAddToCardCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.buffId.id > 0 && snapshot!.targetCard?.cardProperty is { } held && ProduceNext(ca.buffId.id, target) is { } next)
            held.AddBuff(next);
        return 0;
    }
}

/// <summary>The record of a buff for a card.</summary>
public class BuffAddToCardCA : BuffBaseCA
{
    [Reference<BuffFactory>("添加buff")] public FactoryOrder buffId = new();
}
