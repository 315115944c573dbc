using static BattleOperationFactory;
using CardNode = R.LinkNode<CardWithCost>;

// Shows the battle's moves of cards one after the other, with a delay between them.
public partial class BattleUI
{
    private readonly Queue<BattleOperationCardView> _cardViewOperationQueue = new(100);

    // Steps left until the next move from each place may start.
    private int _cardViewOperationDeckDelayFrame;
    private int _cardViewOperationHandDelayFrame;
    private int _cardViewOperationGraveDelayFrame;
    private int _cardViewOperationCreateDelayFrame;

    public void AddCardViewOperation(BattleOperationCardView operation) => _cardViewOperationQueue.Enqueue(operation);

    /// <summary>Starts every move that is due, in order.</summary>
    public void UpdateCardViewOperation()
    {
        while (_cardViewOperationQueue.TryPeek(out var operation) && ExcuteCardViewOperation(operation))
        {
            _cardViewOperationQueue.Dequeue();
            operation.Recycle();
        }
        Count(ref _cardViewOperationDeckDelayFrame);
        Count(ref _cardViewOperationHandDelayFrame);
        Count(ref _cardViewOperationGraveDelayFrame);
        Count(ref _cardViewOperationCreateDelayFrame);

        static void Count(ref int left) => left = Math.Max(0, left - 1);
    }

    /// <summary>Starts a move; returns false when it has to wait.</summary>
    public bool ExcuteCardViewOperation(BattleOperationCardView operation)
    {
        if (WaitOf(operation.action) > 0)
            return false;
        Show(operation);
        if (!BattleUIConfig.instance.cardViewOperationIntervalFrameDic.TryGetValue(operation.action, out var delay))
            return true;
        _cardViewOperationDeckDelayFrame = Math.Max(_cardViewOperationDeckDelayFrame, delay.deckDelay);
        _cardViewOperationHandDelayFrame = Math.Max(_cardViewOperationHandDelayFrame, delay.handDelay);
        _cardViewOperationGraveDelayFrame = Math.Max(_cardViewOperationGraveDelayFrame, delay.graveDelay);
        _cardViewOperationCreateDelayFrame = Math.Max(_cardViewOperationCreateDelayFrame, delay.createDelay);
        return true;
    }

    private int WaitOf(CardViewAction action) => action switch
    {
        CardViewAction.SysShuffle or CardViewAction.GraveSearchToHand or CardViewAction.GraveSearchToDeck or CardViewAction.GraveDestroy => _cardViewOperationGraveDelayFrame,
        CardViewAction.DeckDrawToHand or CardViewAction.DeckDrawToGrave or CardViewAction.DeckSearchToHand or CardViewAction.DeckSearchToGrave
            or CardViewAction.DeckDestroy or CardViewAction.ChooseCardDeckToGrave => _cardViewOperationDeckDelayFrame,
        CardViewAction.HandToDeck or CardViewAction.HandDestroy => _cardViewOperationHandDelayFrame,
        CardViewAction.CreateToDeck or CardViewAction.CreateToHand or CardViewAction.CreateToGrave or CardViewAction.CreateToDestroy => _cardViewOperationCreateDelayFrame,
        _ => 0,
    };

    private void Show(BattleOperationCardView operation)
    {
        switch (operation.action)
        {
            case CardViewAction.SysShuffle: Shuffle(operation); break;
            case CardViewAction.DeckDrawToHand: DeckDrawToHand(operation); break;
            case CardViewAction.DeckDrawToGrave: DeckDrawToGrave(operation); break;
            case CardViewAction.DeckSearchToHand: DeckSearchToHand(operation); break;
            case CardViewAction.DeckSearchToGrave: DeckSearchToGrave(operation); break;
            case CardViewAction.DeckDestroy: DeckDestroy(operation); break;
            case CardViewAction.HandToDeck: HandToDeck(operation); break;
            case CardViewAction.HandToGrave: HandToGrave(operation); break;
            case CardViewAction.HandDestroy: HandDestroy(operation); break;
            case CardViewAction.CreateToDeck: CreateToDeck(operation); break;
            case CardViewAction.CreateToHand: CreateToHand(operation); break;
            case CardViewAction.CreateToGrave: CreateToGrave(operation); break;
            case CardViewAction.CreateToDestroy: CreateToDestroy(operation); break;
            case CardViewAction.GraveSearchToHand: GraveSearchToHand(operation); break;
            case CardViewAction.GraveSearchToDeck: GraveSearchToDeck(operation); break;
            case CardViewAction.GraveDestroy: GraveDestroy(operation); break;
            case CardViewAction.ChangeCardHand: ChangeCardHand(operation); break;
            case CardViewAction.ChangeCardGrave: ShowGraveEffect(); break;
            case CardViewAction.ChangeLeaderCard: ChangeLeaderCard(operation); break;
            case CardViewAction.TeamCardToDeck: TeamCardToDeck(operation, PlaceOfChoice(operation.cardIndex)); break;
            case CardViewAction.ChooseCardDeckToHand: TeamCardToHand(operation, PlaceOfChoice(operation.cardIndex)); break;
            case CardViewAction.AddCardViewEffect or CardViewAction.RemoveCardEffect:
                SetCardViewEffect(operation.handCardUniqueId, operation.effectId, operation.action == CardViewAction.AddCardViewEffect, operation.cardProperty?.isLeaderCard ?? false);
                break;
            case CardViewAction.SyncCardTag: SyncCardViewTag(operation.handCardUniqueId, operation.cardProperty?.card?.TagList); break;
            case CardViewAction.AddCardViewBuff: SyncCardViewBuff(operation.handCardUniqueId, operation.buff, true); break;
            case CardViewAction.DispelCardViewBuff: SyncCardViewBuff(operation.handCardUniqueId, operation.buff, false); break;
            case CardViewAction.ChooseCardDeckToGrave: DeckSearchToGrave(operation); break;
        }
        if (operation.action is CardViewAction.CreateToHand or CardViewAction.CreateToGrave or CardViewAction.CreateToDestroy or CardViewAction.TeamCardToDeck
            or CardViewAction.ChooseCardDeckToHand or CardViewAction.ChooseCardDeckToGrave)
            _panelChooseCard.HideAfterChoice();
    }

    private void DestroyMoves()
    {
        while (_cardViewOperationQueue.TryDequeue(out var operation))
            operation.Recycle();
    }
}
