using ViewAction = BattleOperationFactory.CardViewAction;
using ViewState = Enum_Cards.CardViewState;

public partial class CardSystem
{
    private readonly List<LinkNode<CardProperty>> _tempCardListForShuffle = [];

    /// <summary>The cards of the current batch: those that entered the hand since it began.</summary>
    private readonly LinkHead<CardProperty> _inHandOver = new();

    /// <summary>The nesting depth: cards that enter the hand may cause others to do so, which belong to the same batch.</summary>
    private int _inHandDepth;

    /// <summary>The graveyard has already been reshuffled in this frame.</summary>
    private bool _isShuffled;

    private int _autoDrawCardIndex;

    /// <summary>Creates cards of a skill, each at a random position in the deck.</summary>
    public void AddCardToLibrary(int skillId, int skillLevel, Unit owner, int count, bool isRandomIndex)
    {
        if (skillId < 1 || Skills.GetCA(skillId, false) is not SkillActiveCA skill)
            return;
        for (; count > 0 && Cards.ProduceCard(skill, owner) is { } card; count--)
        {
            var held = Cards.ProduceCardProperty(card);
            held.property.SetAttributeBase(SafeMath.IntToSafeNumber(skillLevel), "SkillLv", "Number");
            AddCardToLibrary(held, true);
        }
    }

    public void AddCardToLibrary(CardProperty cardProperty, bool isRandomIndex)
    {
        cardProperty.state = ViewState.InDeck;
        var place = isRandomIndex && deck.count > 0 ? SafeMath.SafeNumberToInt(SafeMath.RandomSN() * (deck.count + 1)) : 0;
        deck.AddByIndex(GetCardNode(cardProperty), place);
    }

    /// <summary>Puts all cards back into the deck and shuffles it.</summary>
    public void InitCards()
    {
        while ((hand.RemoveFirst(false) ?? graveyard.RemoveFirst(false)) is { } node)
            deck.AddLast(node);
        ShuffleCards(true);
    }

    /// <summary>Shuffles the deck; draws one random number for each card.</summary>
    public void ShuffleCards(bool isInit)
    {
        while (deck.RemoveFirst(false) is { } node)
            _tempCardListForShuffle.Add(node);
        for (var index = 0; index < _tempCardListForShuffle.Count; index++)
        {
            var other = index + SafeMath.SafeNumberToInt(SafeMath.RandomSN() * (_tempCardListForShuffle.Count - index));
            (_tempCardListForShuffle[index], _tempCardListForShuffle[other]) = (_tempCardListForShuffle[other], _tempCardListForShuffle[index]);
            var card = _tempCardListForShuffle[index].item!;
            card.state = ViewState.InDeck;
            deck.AddLast(_tempCardListForShuffle[index]);
            if (!isInit && index < Battle.Screen?.ShuffledCards)
                Show(ViewAction.SysShuffle, card);
        }
        _tempCardListForShuffle.Clear();
        if (isInit)
            return;
        Events.Broadcast(Enum_Event.CardShuffle);
        _teamData.battleData?.RecordBattleFlow(BattleFlow.shuffle_times, 1, false);
    }

    /// <summary>Reshuffles the graveyard into the deck if the deck is empty, at most once per frame. True if it did.</summary>
    public bool CheckDeck()
    {
        if (deck.count > 0 || _isShuffled)
            return false;
        (deck, graveyard) = (graveyard, deck);
        ShuffleCards(false);
        return _isShuffled = true;
    }

    public void DrawCard(int count, bool isSkill, bool isNeedShuffle) => DrawCard(count, null, isSkill, isNeedShuffle, false, false);

    /// <summary>Draws cards until the hand is full or none are left. Returns the number of missing cards.</summary>
    public int DrawCard(int count, Action<CardProperty>? action, bool isSkill, bool isNeedShuffle, bool isReturnWhenShuffled, bool isOverHandCard)
    {
        if (isBanDrawCard)
            return count;
        InHandStart();
        for (; count > 0 && IsHandCardNotFull(isOverHandCard); count--)
        {
            if (isNeedShuffle && CheckDeck() && isReturnWhenShuffled || deck.RemoveFirst(false) is not { } node)
                break;
            var card = node.item!;
            if (DealCard(node, ViewState.Draw, isSkill, isOverHandCard))
                action?.Invoke(card);
        }
        InHandOver();
        return count;
    }

    public void DrawCardToStartNum() => DrawCard(_config.handCardStartNum - hand.count, false, true);

    public void DrawCardAfterBattle() => DrawCard(Rule("DrawCardAfterBattle"), false, true);

    /// <summary>Draws a new hand after the discard button was pressed, unless a buff replaces that.</summary>
    public void DrawCardAfterDiscardBtnClick()
    {
        var count = Rule("DrawCardAfterDiscardBtn");
        var isReplaced = false;
        foreach (BuffDiscardBtnExtra extra in _teamData.buffSystem.All("DiscardBtnExtra"))
            isReplaced |= extra.Excute(count);
        if (!isReplaced)
            DrawCard(count, false, true);
    }

    /// <summary>The remaining share of the time until the next card, from 1 to 0.</summary>
    public float GetAutoDrawCardPercent()
    {
        var interval = Rule("AutoDrawInterval");
        return interval > 0 ? 1 - Math.Clamp((float)_autoDrawCardIndex / interval, 0, 1) : 0;
    }

    public void SetAutoDrawCardIndex(int frame) => _autoDrawCardIndex = frame;

    /// <summary>Starts a batch: cards that enter the hand until <see cref="InHandOver"/> belong together.</summary>
    public void InHandStart()
    {
        if (_inHandDepth++ == 0)
            _inHandOver.Clear();
    }

    /// <summary>Ends the batch, and notifies each of its cards once.</summary>
    public void InHandOver()
    {
        if (_inHandDepth == 0)
            _inHandOver.Clear();
        // Still open: the effects may bring more cards, which join the batch.
        while (_inHandDepth == 1 && _inHandOver.first is { item: { } card } node)
        {
            node.Drop();
            if (!card.isRecycled)
                card.card!.HandleBuffInHandOver();
        }
        _inHandDepth = Math.Max(0, _inHandDepth - 1);
    }

    private void InHand(CardProperty card, bool isSkill, bool isFromDeck)
    {
        var own = card.card!;
        card.InHand();
        _inHandOver.AddLast(card);
        if (_teamData.battleData is { } statistics && own.owner?.Side == Enum_Unit.Side.Team1)
        {
            statistics.RecordBattleFlow(BattleFlow.card_take, 1, false);
            statistics.RecordSkillInfo(own, SkillFlow.take, 1, false);
            statistics.RecordSkillInfo(own, SkillFlow.level, card.GetCardLv(), false);
            if (isSkill)
                statistics.RecordBattleFlow(BattleFlow.skill_card_get, 1, false);
        }
        // The card may have played itself.
        if (card.isRecycled)
            return;
        Events.Broadcast(Enum_Event.LeaderConditionDrawCard2HandCount, card, isFromDeck);
        foreach (var buff in card.buffSystem.All("CardEffect", isLiveOnly: true))
            (buff as CardViewBuffEffect)?.AddEffect(card);
    }
}
