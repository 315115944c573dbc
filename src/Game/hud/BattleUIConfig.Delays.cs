using static BattleOperationFactory;

public partial class BattleUIConfig
{
    public void SetCardViewOperationInterval() => cardViewOperationIntervalFrameDic = new()
    {
        [CardViewAction.SysShuffle] = new(15, 0, 3, 0),
        [CardViewAction.DeckDrawToHand] = new(10, 20, 0, 0),
        [CardViewAction.DeckDrawToGrave] = new(10, 0, 60, 0),
        [CardViewAction.DeckSearchToHand] = new(10, 20, 0, 0),
        [CardViewAction.DeckSearchToGrave] = new(10, 0, 60, 0),
        [CardViewAction.DeckDestroy] = new(5, 0, 0, 0),
        [CardViewAction.HandToDeck] = new(60, 0, 0, 0),
        [CardViewAction.HandToGrave] = new(0, 0, 60, 0),
        [CardViewAction.HandDestroy] = default,
        [CardViewAction.CreateToDeck] = new(30, 0, 0, 10),
        [CardViewAction.CreateToHand] = new(0, 20, 0, 10),
        [CardViewAction.CreateToGrave] = new(0, 0, 60, 10),
        [CardViewAction.CreateToDestroy] = new(0, 0, 0, 10),
        [CardViewAction.GraveSearchToHand] = new(0, 20, 10, 0),
        [CardViewAction.GraveSearchToDeck] = new(60, 0, 10, 0),
        [CardViewAction.GraveDestroy] = new(0, 0, 5, 0),
        [CardViewAction.TeamCardToDeck] = new(60, 0, 0, 0),
    };

    /// <summary>How many steps a card's move delays later moves, by the place where those start.</summary>
    public readonly record struct CardViewOperationDelay(int deckDelay, int handDelay, int graveDelay, int createDelay);
}
