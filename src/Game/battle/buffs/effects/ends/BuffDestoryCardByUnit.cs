/// <summary>Removes the cards of one unit from the battle.</summary>
public class BuffDestoryCardByUnit(BuffDestoryCardByUnitCA ca) : DestroyCards(ca)
{
    public new BuffDestoryCardByUnitCA ca => (BuffDestoryCardByUnitCA)base.ca;

    protected override void Banish(LinkHead<CardProperty> pile, bool isInHand)
    {
        foreach (var card in CardPick.InPlace(CardPick.Of(pile)))
            if (card.card?.owner?.ca.id == ca.unitId.id)
                card.card.Banished(isInHand);
    }
}

/// <summary>The record of a buff that removes one unit's cards.</summary>
public class BuffDestoryCardByUnitCA : DestroyCardsCA
{
    [Reference<UnitFactory>("单位")] public FactoryOrder unitId = new();
}
