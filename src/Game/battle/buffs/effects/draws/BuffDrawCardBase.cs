/// <summary>Brings cards into the hand: from the top of the deck, or those that it looks for.</summary>
public class BuffDrawCardBase(BuffDrawCardBaseCA ca) : BuffBase(ca)
{
    public new BuffDrawCardBaseCA ca = ca;

    private long _cardNumRateSN;
    private bool _isDrawCard;

    protected CardSystem Cards { get; private set; } = null!;

    public override void CountSkillParam() => _cardNumRateSN = ParamOr(ca.cardNumRateTag, ca.cardNum_SN);

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        _isDrawCard = false;
        if (CardPick.CardsOf(target) is { } cards)
        {
            Cards = cards;
            cards.InHandStart();
            DrawCard();
            cards.InHandOver();
        }
        return !ca.isJudge ? 0 : _isDrawCard ? 1 : 2;
    }

    protected virtual void DrawCard()
    {
        var num = CountWanted();
        // A deck that was filled again on the way is looked through once more.
        for (var pass = 0; pass < 2 && num > 0; pass++)
        {
            var hasDrawn = ca.cardSource == "StandardDraw";
            num = ca.cardSource switch
            {
                "StandardDraw" => DrawStandard(num),
                "PrecedenceDeck" => SearchCard(SearchCard(num, true), false),
                "PrecedenceGraveyard" => SearchCard(SearchCard(num, false), true),
                "OnlyDeck" => SearchCard(num, true),
                "OnlyGraveyard" => SearchCard(num, false),
                _ => num,
            };
            if (num > 0 && ca.isRandomDeck)
            {
                num = DrawStandard(num);
                hasDrawn = true;
            }
            if (!hasDrawn)
                break;
        }
        if (num > 0 && ca.isRandomGrave)
            RandomDrawCardFromGrave(num);
    }

    /// <summary>Whether the buff looks for this card.</summary>
    protected virtual bool Compare(LinkNode<CardProperty> node) => CardPick.HasCost(node.item!, ca.condition, ca.cost_SN);

    protected void DealCardToHand(LinkNode<CardProperty> node, Enum_Cards.CardViewState state)
    {
        var card = node.item!;
        if (!Cards.DealCard(node, state, true, ca.isOverHandNum))
            return;
        NoteCard(card, AddSnapshotValueSN);
        AddBuff(card);
        _isDrawCard = true;
    }

    /// <summary>Counts a card for later buffs of the action: as one more, and for each of its tags.</summary>
    internal static void NoteCard(CardProperty card, Action<long, string, string> note)
    {
        note(SafeMath.safeNumberTime, "DrawCardNum", "Number");
        foreach (var tag in card.card?.TagList ?? [])
            if (tag.tagId.id > 0 && tag.tagId.GetCA<TagCA>() is { } record)
                note(SafeMath.safeNumberTime, record.tagName, "Number");
    }

    private int CountWanted()
    {
        var room = Math.Max(0, Cards.GetHandCardNumLeft());
        if (ca.isCardNumFillHand)
            return room;
        var isCustom = ca.source == "CustomData";
        var num = SafeMath.SafeNumberToInt(Formula.GetValueSNBySource(isCustom ? ca.customDataTag : ca.source, _cardNumRateSN, snapshot!, isCustom, owner, null));
        return ca.isOverHandNum ? num : Math.Min(num, room);
    }

    private int DrawStandard(int num) => Cards.DrawCard(num, AddBuff, true, true, true, ca.isOverHandNum);

    // The card that was just played lies on top of the others.
    private LinkNode<CardProperty>? GetCard(bool isFromDeck)
    {
        if (!isFromDeck)
            return snapshot!.isLeaderCard || ca.isReturnInHand ? Cards.graveyard.first : Cards.graveyard.first?.next;
        Cards.CheckDeck();
        return Cards.deck.first;
    }

    private int SearchCard(int num, bool isFromDeck)
    {
        if (num < 1)
            return num;
        var found = CardPick.From(GetCard(isFromDeck)).FindAll(node => Compare(node) && (ca.isReturnInHand || !snapshot!.IsSourceCard(node)));
        CardPick.Keep(found, num, ca.isRandom);
        Take(found, isFromDeck ? Enum_Cards.CardViewState.SearchFromDeck : Enum_Cards.CardViewState.SearchFromGrave);
        return num - found.Count;
    }

    private void RandomDrawCardFromGrave(int num)
    {
        var found = CardPick.From(Cards.graveyard.first).FindAll(node => !snapshot!.IsSourceCard(node));
        CardPick.Keep(found, num, true);
        Take(found, Enum_Cards.CardViewState.SearchFromGrave);
    }

    private void Take(List<LinkNode<CardProperty>> found, Enum_Cards.CardViewState state)
    {
        foreach (var node in found)
        {
            var card = node.item!.card;
            node.Remove(false, false);
            DealCardToHand(node, state);
            snapshot!.SetTargetCard(card, -1);
        }
    }

    private void AddBuff(CardProperty card)
    {
        if (ca.buffId.id > 0)
        {
            snapshot!.SetTargetCard(card.card, -1);
            AddNext(ca.buffId.id, card);
        }
        if (ca.targetBuffId.id > 0)
            AddNext(ca.targetBuffId.id, target);
    }
}
