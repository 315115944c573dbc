using CardNode = R.LinkNode<CardWithCost>;

// The movements of single cards. Each hands the operation's copy of the card over to a view.
public partial class BattleUI
{
    private const float RaisedBy = 150;

    // Places in the hand's space: of deck and grave, and where cards from there are shown.
    public Vector3 deckPosition;
    public Vector3 gravePosition;
    public Vector3 deckShowPosition;
    public Vector3 deckDrawShowPosition;
    public Vector3 graveShowPosition;
    public Vector3 createToDeckPosition;
    public Vector3 createToGravePosition;

    private static BattleUIConfig Config => BattleUIConfig.instance;

    public void Shuffle(BattleOperationCardView operation)
    {
        var node = FromGrave(operation);
        node.item!.Shuffle(CardTweeningFinishToDeck, node);
        PlaySoundCardRefresh();
    }

    public void DeckDrawToHand(BattleOperationCardView operation)
    {
        var node = IntoHand(operation, deckPosition, Config.deckRotation, Config.graveScale);
        AddEffect(node.item!, node.item!.cardProperty!.appearEffectID, Enum_Cards.CardEffect.Appear);
        node.item.DeckDraw(PlaySoundCardToHand, node);
        PlaySoundCardLeaveDeck();
    }

    public void DeckDrawToGrave(BattleOperationCardView operation)
    {
        var node = FromDeck(operation);
        node.item!.DeckDrawToGrave(CardTweeningFinishToGrave, node);
        PlaySoundCardLeaveDeck();
    }

    public void DeckSearchToHand(BattleOperationCardView operation)
    {
        var node = IntoHand(operation, deckPosition, Config.deckRotation, Config.graveScale);
        node.item!.DeckSearch(PlaySoundCardToHand, node);
        PlaySoundCardLeaveDeck();
    }

    public void DeckSearchToGrave(BattleOperationCardView operation) => DeckDrawToGrave(operation);

    public void DeckDestroy(BattleOperationCardView operation)
    {
        var node = FromDeck(operation);
        node.item!.DeckDestroy(CardTweeningFinishDestroy, node);
    }

    public void HandToDeck(BattleOperationCardView operation)
    {
        if (OutOfHand(operation) is { } node)
            node.item!.HandToDeck(CardTweeningFinishToDeck, node);
    }

    public void HandToGrave(BattleOperationCardView operation)
    {
        if (OutOfHand(operation) is { } node)
            node.item!.HandToGrave(CardTweeningFinishToGrave, node);
    }

    public void HandDestroy(BattleOperationCardView operation)
    {
        if (OutOfHand(operation) is { } node)
            node.item!.HandToDestroy(CardTweeningFinishDestroy, node);
    }

    public void CreateToDeck(BattleOperationCardView operation)
    {
        var node = Apart(operation, createToDeckPosition, Vector3.Zero, Vector3.One, false);
        AddCreateEffect(node.item!);
        node.item!.CreateCardToDeck(CardTweeningFinishToDeck, node);
    }

    public void CreateToHand(BattleOperationCardView operation)
    {
        var place = Config.GetCardPositionByCardIndex(_handCards.count + 1, operation.cardIndex).position + new Vector3(0, RaisedBy, 0);
        var node = IntoHand(operation, place, Vector3.Zero, Vector3.One, false);
        AddCreateEffect(node.item!);
        node.item!.CreateCardToHand(null, node);
    }

    public void CreateToGrave(BattleOperationCardView operation)
    {
        var node = Apart(operation, createToGravePosition, Vector3.Zero, Vector3.One, false);
        AddCreateEffect(node.item!);
        node.item!.CreateCardToGrave(CardTweeningFinishToGrave, node);
    }

    public void CreateToDestroy(BattleOperationCardView operation)
    {
        var place = Config.GetCardPositionByCardIndex(_handCards.count, operation.cardIndex).position + new Vector3(0, RaisedBy, 0);
        var node = Apart(operation, place, Vector3.Zero, Vector3.One);
        AddEffect(node.item!, node.item!.cardProperty!.card!.ca.appearEffectId, Enum_Cards.CardEffect.Appear);
        node.item!.CreateCardToDestroy(CardTweeningFinishDestroy, node);
    }

    public void GraveSearchToHand(BattleOperationCardView operation)
    {
        var node = IntoHand(operation, gravePosition, Config.graveRotation, Config.graveScale);
        node.item!.GraveSearchToHand(null, node);
    }

    public void GraveSearchToDeck(BattleOperationCardView operation)
    {
        var node = FromGrave(operation);
        node.item!.GraveSearchToDeck(CardTweeningFinishToDeck, node);
    }

    public void GraveDestroy(BattleOperationCardView operation)
    {
        var node = FromGrave(operation);
        node.item!.GraveDestroy(CardTweeningFinishDestroy, node);
    }

    public void TeamCardToDeck(BattleOperationCardView operation, Vector3 start)
    {
        var node = Apart(operation, start, Vector3.Zero, Vector3.One);
        node.item!.CreateCardToDeck(CardTweeningFinishToDeck, node);
    }

    public void TeamCardToHand(BattleOperationCardView operation, Vector3 start)
    {
        var node = IntoHand(operation, start, Vector3.Zero, Vector3.One);
        node.item!.CreateCardToHand(null, node);
    }

    private void PlaceDeck()
    {
        deckPosition = _deck.GetLocalPosition() - _hand.LocalPosition;
        gravePosition = _graveyard.LocalPosition;
        deckShowPosition = deckPosition + new Vector3(0, 400, 0);
        // In an upright window the lane begins right above the deck.
        deckDrawShowPosition = deckPosition + new Vector3(200, Screen.IsUpright ? -130 : 100, 0);
        graveShowPosition = gravePosition + new Vector3(0, 400, 0);
        createToDeckPosition = deckPosition + new Vector3(100, 400, 0);
        createToGravePosition = gravePosition + new Vector3(-100, 400, 0);
    }

    // Scripts can take any card from the deck, also one that wasn't offered.
    private Vector3 PlaceOfChoice(int index) =>
        _panelChooseCard.GetUnitByIndex(index) is { } slot ? _hand.ToLocalPoint(slot.card.Owner.Position) : deckPosition;

    private CardNode FromDeck(BattleOperationCardView operation) => Apart(operation, deckPosition, Config.deckRotation, Config.graveScale);

    private CardNode FromGrave(BattleOperationCardView operation) => Apart(operation, gravePosition, Config.graveRotation, Config.graveScale);

    private CardNode Apart(BattleOperationCardView operation, Vector3 place, Vector3 turn, Vector3 scale, bool isActive = true) =>
        CreateTweenCard(Take(operation), place, turn, scale, isActive);

    private CardNode IntoHand(BattleOperationCardView operation, Vector3 place, Vector3 turn, Vector3 scale, bool isActive = true) =>
        CreateHandCard(Take(operation), place, turn, scale, isActive);

    // Removes the view from the hand and creates another one at its place, which can move freely.
    private CardNode? OutOfHand(BattleOperationCardView operation)
    {
        if (GetHandCardNodeByHandUniqueIndex(operation.handCardUniqueId) is not { } inHand)
            return null;
        var node = Apart(operation, inHand.item!.Owner.LocalPosition, Vector3.Zero, Vector3.One);
        RemoveCardFromHand(inHand);
        return node;
    }

    private static CardProperty Take(BattleOperationCardView operation)
    {
        var property = operation.cardProperty!;
        operation.cardProperty = null;
        return property;
    }

    private void AddCreateEffect(CardWithCost card)
    {
        var ca = card.cardProperty!.card!.ca;
        AddEffect(card, ca.createEffectId.id < 1 ? ca.appearEffectId : ca.createEffectId, Enum_Cards.CardEffect.Appear);
    }
}
