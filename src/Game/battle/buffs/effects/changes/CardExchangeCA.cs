/// <summary>The record of which cards change: where they lie, and what comes with it.</summary>
public class CardExchangeCA : BuffBaseCA
{
    public FactoryOrder originalCardID = new();
    public bool bHand;
    public bool bLibrary;
    public bool bGraveyard;
    public bool isChangeLeaderCard;
    public bool isChangeLeaderCardCondition;
    public bool isDispelAll;

    internal void Exchange(CardSystem cards, int skillId, bool isByOrigin, bool isChangeOrigin)
    {
        void Pile(Enum_Cards.CardPositionType pile, bool isIncluded)
        {
            if (isIncluded)
                cards.ExchangeCard(
                    originalCardID.id, skillId, pile, isDispelAll, isByOrigin || pile == Enum_Cards.CardPositionType.LeaderCard, isChangeOrigin, isChangeLeaderCardCondition);
        }
        Pile(Enum_Cards.CardPositionType.Hand, bHand);
        Pile(Enum_Cards.CardPositionType.Deck, bLibrary);
        Pile(Enum_Cards.CardPositionType.Grave, bGraveyard);
        Pile(Enum_Cards.CardPositionType.LeaderCard, isChangeLeaderCard);
    }
}
