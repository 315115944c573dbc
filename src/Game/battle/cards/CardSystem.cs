using ViewAction = BattleOperationFactory.CardViewAction;
using ViewState = Enum_Cards.CardViewState;

/// <summary>The cards of one side: its deck, its hand, its graveyard, and the leader's card.</summary>
public partial class CardSystem
{
    private static CardFactory Cards => Partner.Factory<CardFactory>();
    private static SkillFactory Skills => Partner.Factory<SkillFactory>();
    private static BuffFactory Buffs => Partner.Factory<BuffFactory>();
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();
    private static LeaderCardConditionFactory LeaderConditions => Partner.Factory<LeaderCardConditionFactory>();
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static EventManager Events => Partner.Manager<EventManager>();

    /// <summary>The index of the leader's card, among those of the hand.</summary>
    public const int leaderCardLogicalIndex = 99;

    /// <summary>The next card to draw comes first.</summary>
    public LinkHead<CardProperty> deck = NewPile();

    /// <summary>From right to left, as they are shown.</summary>
    public LinkHead<CardProperty> hand = NewPile();

    /// <summary>The most recently played card comes first.</summary>
    public LinkHead<CardProperty> graveyard = NewPile();

    public LinkHead<CardProperty> teamCardLink = new();

    /// <summary>The cards that a buff offers the player to choose from.</summary>
    public LinkHead<CardProperty> cardFoundList = NewPile();

    public CardProperty? leaderCard;

    /// <summary>Disables drawing, for lessons.</summary>
    public bool isBanDrawCard;

    private readonly TeamData _teamData;

    private readonly BattleConfigCA _config = DataManager.Current.battleConfig!.ca;

    /// <summary>Unused list nodes, kept for the next cards.</summary>
    private readonly LinkHead<CardProperty> _cardPool = NewPile();

    private int _currentFrameHandId;
    private int _lastCreateFrame;

    public CardSystem(TeamData team)
    {
        _teamData = team;
        InitParams();
    }

    public TeamData teamData => _teamData;

    public void InitParams()
    {
        SetLeaderCardEnable(false);
        _leaderCardBans.Clear();
        _isLeaderCardDestroy = _isShuffled = isBanDrawCard = false;
        _inHandDepth = 0;
        _currentFrameHandId = 1;
        _lastCreateFrame = -1;
        _autoDrawCardIndex = 0;
    }

    public void Destroy()
    {
        ClearLeaderCardCondition();
        foreach (var pile in (LinkHead<CardProperty>[])[teamCardLink, hand, deck, cardFoundList, graveyard, _cardPool, _inHandOver])
            pile.Clear();
        _cardStoragePool.Clear();
        _lessonOrderCards.Clear();
        leaderCard?.Recycle();
        leaderCard = null;
    }

    public void Update()
    {
        _leaderCardBaseCDIndex = Math.Max(0, _leaderCardBaseCDIndex - 1);
        _isShuffled = false;
        // An error may have left a batch open.
        _inHandDepth = 0;
        if (!IsHandCardNotFull(false) || isBanDrawCard)
            _autoDrawCardIndex = 0;
        else if (Battle.currentState == BattleControlManager.State.Fight && ++_autoDrawCardIndex > Rule("AutoDrawInterval"))
        {
            DrawCard(1, false, true);
            _autoDrawCardIndex = 0;
        }
    }

    public int GetHandCardNum() => hand.count;

    public int GetDeckCardNum() => deck.count;

    public int GetGraveCardNum() => graveyard.count;

    /// <summary>The free space in the hand; negative when it exceeds the limit.</summary>
    public int GetHandCardNumLeft() => Rule("HandCardMax") - hand.count;

    public bool IsHandCardNotFull(bool isOverHandCard) => hand.count < (isOverHandCard ? _config.handCardNumMaxFinal : Rule("HandCardMax"));

    public CardProperty? GetNextCard() => deck.first?.item;

    public CardProperty? GetCardPropertyByHandIndex(int handIndex)
    {
        if (handIndex == leaderCardLogicalIndex)
            return leaderCard;
        for (var node = hand.first; node is not null; node = node.next)
            if (node.item!.handIndexLogical == handIndex)
                return node.item;
        return null;
    }

    public CardProperty? GetCardPropertyByCardUniqueId(int cardUniqueId)
    {
        for (var node = hand.first; node is not null; node = node.next)
            if (node.item!.cardUniqueId == cardUniqueId)
                return node.item;
        return null;
    }

    public int GetHandCardIndexByHandCardUniqueId(int handCardUniqueId) => GetCardPropertyByCardUniqueId(handCardUniqueId)?.handIndexLogical ?? -1;

    /// <summary>A new id for a card: the frame, and the number of the card within it.</summary>
    public int GetHandCardUniqueId()
    {
        var frame = Battle.GetBattleFrame();
        _currentFrameHandId = frame == _lastCreateFrame ? _currentFrameHandId + 1 : 1;
        _lastCreateFrame = frame;
        return frame * 1000 + _currentFrameHandId;
    }

    /// <summary>Updates the indices of the cards in the hand.</summary>
    public void HandleHandIndexLogical()
    {
        var index = 0;
        for (var node = hand.first; node is not null; node = node.next)
            node.item!.handIndexLogical = index++;
    }

    // Piles don't pool their nodes, since the card system does.
    private static LinkHead<CardProperty> NewPile() => new() { memoryPoolMax = 0 };

    private static LinkNode<CardProperty>? NodeOf(LinkHead<CardProperty> pile, CardProperty card)
    {
        var node = pile.first;
        while (node is not null && node.item != card)
            node = node.next;
        return node;
    }

    /// <summary>A rule of the side, which buffs can change.</summary>
    private int Rule(string name) => SafeMath.SafeNumberToInt(_teamData.property.GetValueSN(name));

    private bool IsCardFull() => deck.count + hand.count + graveyard.count > GameSetting.Instance.cardMax;

    private LinkNode<CardProperty> GetCardNode(CardProperty card)
    {
        var node = _cardPool.RemoveFirst(false) ?? new LinkNode<CardProperty>();
        node.item = card;
        node.recycle = card.RecycleHook;
        card.Join(_teamData);
        card.GetCardUniqueId();
        return node;
    }

    private void CardNodeIntoMemoryPool(LinkNode<CardProperty> node)
    {
        node.item = null;
        node.recycle = null;
        _cardPool.AddLast(node);
    }

    private void Show(ViewAction action, CardProperty card, int cardIndex = -1, int uniqueId = -1) =>
        Battle.AddCardViewOperation(_teamData.GetTeamNO(), action, card, cardIndex, uniqueId, 0, -1, null);

    /// <summary>Moves a card from its pile onto another one, or out of all piles. In that case the caller recycles it.</summary>
    private void Leave(LinkHead<CardProperty> from, CardProperty card, LinkHead<CardProperty>? to, ViewState state)
    {
        if (NodeOf(from, card) is not { } node)
            return;
        node.Detach();
        card.state = state;
        if (to is null)
            CardNodeIntoMemoryPool(node);
        else
            to.AddFirst(node);
        if (from == hand)
            HandleHandIndexLogical();
    }
}
