/// <summary>Gives a buff to the card that was aimed at.</summary>
public class BuffAddToCard(BuffAddToCardCA ca) : BuffBase(ca)
{
    public new BuffAddToCardCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.buffId.id > 0 && snapshot!.targetCard?.cardProperty is { } held && ProduceNext(ca.buffId.id, target) is { } next)
            held.AddBuff(next);
        return 0;
    }
}
