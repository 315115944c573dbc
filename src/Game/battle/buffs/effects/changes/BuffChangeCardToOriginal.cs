/// <summary>Cards become again what they were made as.</summary>
public class BuffChangeCardToOriginal(BuffChangeCardToOriginalCA ca) : BuffBase(ca)
{
    public new BuffChangeCardToOriginalCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is { } cards)
            ca.Exchange(cards, ca.originalCardID.id, true, false);
        return 0;
    }
}
