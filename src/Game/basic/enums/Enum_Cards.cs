/// <summary>Enumerations of cards.</summary>
public static class Enum_Cards
{
    public enum CardPositionType
    {
        Deck, Hand, Grave, LeaderCard, AllCard, DeckBottom, DeckTop,
    }

    public enum Color
    {
        Red, Blue, Green, Yellow, Purple, Black,
    }

    public enum AttackAreaType
    {
        FixedArea, Direction, Self, Single, VariableArea, AllAlly, TargetArea,
    }

    /// <summary>
    /// Green is 0 here and 2 in Color, so the two can't be cast into one another.
    /// </summary>
    public enum AttackAreaColor
    {
        Green, Yellow,
    }

    /// <summary>
    /// Numbers follow the position, Destroy being 14 here and 5 in CardEffect; a new state at the
    /// end leaves the others as they are.
    /// </summary>
    public enum CardViewState
    {
        OutHand, InHand, InGrave, InDeck, SearchFromDeck, SearchFromGrave, Draw, HandToDeck, HandToGrave, WaitToGrave,
        DeckToGrave, CreateToDeck, CreateToGrave, CreateToHand, Destroy, DrawToGrave, SearchFromDeckToGrave,
        SearchFromGraveToDeck, CreateToDestroy, TeamCardToDeck, ChooseCardToHand, CreateToDeckBottom, CreateToDeckTop,
        ChooseCardToGrave,
    }

    public enum CardEffect
    {
        Appear, Disappear, Charge, Change, Chosen, Destroy, SetCost,
    }

    public enum CardType
    {
        Normal, UseOnce, Derive, SelfDestruction,
    }

    /// <summary>
    /// Enum_Common has a CardPropertyType with other members, numbered from 10, so the outer class
    /// name matters.
    /// </summary>
    public enum CardPropertyType
    {
        CostOffset, TempCostOffset, SkillLv,
    }

    public enum CardSource
    {
        SelfCard, All,
    }
}
