/// <summary>Gives a buff to cards; which ones, its kinds decide.</summary>
public abstract class CardBuffAddBuff(BuffBaseCA ca) : BuffBase(ca)
{
    /// <summary>Gives a buff to a card, which the action then aims at.</summary>
    protected void AddToCard(int buffId, CardProperty card)
    {
        snapshot!.SetTargetCard(card.card, -1);
        if (_buffFactory.Produce(buffId, owner, snapshot, action, card, default, false, from, fromUnitSID) is { } next)
            card.AddBuff(next);
    }
}
