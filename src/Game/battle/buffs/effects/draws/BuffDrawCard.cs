/// <summary>Draws cards: from the top of the deck, or those that match a filter.</summary>
public class BuffDrawCardBase(BuffDrawCardBaseCA ca) : BuffBase(ca)
{
    private long _countSN;
    private bool _isDrawCard;

    public new BuffDrawCardBaseCA ca => (BuffDrawCardBaseCA)base.ca;

    protected CardSystem Cards { get; private set; } = null!;

    public override void CountSkillParam() => _countSN = ParamOr(ca.cardNumRateTag, ca.cardNum_SN);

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
        var count = CountWanted();
        // Searches again if the deck may have been refilled by a draw.
        for (var pass = 0; pass < 2 && count > 0; pass++)
        {
            var hasDrawn = ca.cardSource == "StandardDraw";
            count = ca.cardSource switch
            {
                "StandardDraw" => DrawStandard(count),
                "PrecedenceDeck" => SearchCard(SearchCard(count, true), false),
                "PrecedenceGraveyard" => SearchCard(SearchCard(count, false), true),
                "OnlyDeck" => SearchCard(count, true),
                "OnlyGraveyard" => SearchCard(count, false),
                _ => count,
            };
            if (count > 0 && ca.isRandomDeck)
            {
                count = DrawStandard(count);
                hasDrawn = true;
            }
            if (!hasDrawn)
                break;
        }
        if (count > 0 && ca.isRandomGrave)
            RandomDrawCardFromGrave(count);
    }

    /// <summary>Whether a card matches the filter.</summary>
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

    /// <summary>Counts a drawn card for later buffs of the action: in total, and for each of its tags.</summary>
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
        var count = SafeMath.SafeNumberToInt(Formula.GetValueSN(ca.source, ca.customDataTag, _countSN, snapshot!, owner, null));
        return ca.isOverHandNum ? count : Math.Min(count, room);
    }

    private int DrawStandard(int count) => Cards.DrawCard(count, AddBuff, true, true, true, ca.isOverHandNum);

    // Skips the card that was just played, which is on top of the graveyard.
    private LinkNode<CardProperty>? GetCard(bool isFromDeck)
    {
        if (!isFromDeck)
            return snapshot!.isLeaderCard || ca.isReturnInHand ? Cards.graveyard.first : Cards.graveyard.first?.next;
        Cards.CheckDeck();
        return Cards.deck.first;
    }

    private int SearchCard(int count, bool isFromDeck)
    {
        if (count < 1)
            return count;
        var found = CardPick.From(GetCard(isFromDeck)).FindAll(node => Compare(node) && (ca.isReturnInHand || !snapshot!.IsSourceCard(node)));
        CardPick.Keep(found, count, ca.isRandom);
        Take(found, isFromDeck ? Enum_Cards.CardViewState.SearchFromDeck : Enum_Cards.CardViewState.SearchFromGrave);
        return count - found.Count;
    }

    private void RandomDrawCardFromGrave(int count)
    {
        var found = CardPick.From(Cards.graveyard.first).FindAll(node => !snapshot!.IsSourceCard(node));
        CardPick.Keep(found, count, true);
        Take(found, Enum_Cards.CardViewState.SearchFromGrave);
    }

    private void Take(List<LinkNode<CardProperty>> found, Enum_Cards.CardViewState state)
    {
        foreach (var node in CardPick.InPlace(found))
        {
            var card = node.item!;
            var drawn = card.card;
            node.Detach();
            DealCardToHand(node, state);
            // A lasting buff may have replaced the drawn card, or a buff of the card may have ended it.
            snapshot!.SetTargetCard(card.card ?? drawn, -1);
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

/// <summary>The record of a draw: its source, the number of cards, and the filter.</summary>
public class BuffDrawCardBaseCA : BuffBaseCA
{
    [Choice<Enum_Buff.CardSource>("抽卡来源", Except = BuffFactory.DrawDearest)] public string cardSource = nameof(Enum_Buff.CardSource.OnlyDeck);
    [Choice<Enum_Buff.DamageSource>("数量来源", Except = BuffFactory.DrawDearest)] public string source = "FixedValue";
    [Property("自定义数据标签", Except = BuffFactory.DrawDearest)] public string customDataTag = "";
    [Property("抽卡数量", Except = BuffFactory.DrawDearest)] public long cardNum_SN = 10000;
    [Property("抽卡数量标签", Except = BuffFactory.DrawDearest)] public string cardNumRateTag = "";
    [Choice<Enum_Buff.Condition>("费用条件", Except = BuffFactory.DrawAtAnyCost)] public string condition = nameof(Enum_Buff.Condition.All);
    [Property("比较费用", Except = BuffFactory.DrawAtAnyCost)] public long cost_SN = 10000;

    /// <summary>Missing cards are drawn from the top of the deck.</summary>
    [Property("不足时随机抽牌库", Except = BuffFactory.DrawDearest)] public bool isRandomDeck;

    /// <summary>Cards that are still missing are drawn at random from the graveyard.</summary>
    [Property("不足时随机抽墓地", Except = BuffFactory.DrawDearest)] public bool isRandomGrave;

    [Property("抽满手牌", Except = BuffFactory.DrawDearest)] public bool isCardNumFillHand;
    [BuffOf("卡牌添加buff", BuffFactory.Group.OfCard | BuffFactory.Group.General, Except = BuffFactory.DrawBySkill)] public FactoryOrder buffId = new();
    [Reference<BuffFactory>("目标添加buff")] public FactoryOrder targetBuffId = new();

    /// <summary>A buff tree branches by whether a card was drawn.</summary>
    [Property("兼容判断")] public bool isJudge;

    [Property("随机选择")] public bool isRandom;

    /// <summary>The card that caused the buff can be drawn, too.</summary>
    [Property("可回手")] public bool isReturnInHand;

    [Property("可超过手牌上限")] public bool isOverHandNum;
}

/// <summary>Draws its owner's own cards.</summary>
public class BuffDrawCardBelongToSelf(BuffDrawCardBaseCA ca) : BuffDrawCardBase(ca)
{
    protected override bool Compare(LinkNode<CardProperty> node) => base.Compare(node) && owner is not null && node.item!.card?.owner == owner;
}

/// <summary>Draws the cards of one skill.</summary>
public class BuffDrawCardById(BuffDrawCardByIdCA ca) : BuffDrawCardBase(ca)
{
    public new BuffDrawCardByIdCA ca => (BuffDrawCardByIdCA)base.ca;

    protected override bool Compare(LinkNode<CardProperty> node) => base.Compare(node) && node.item!.card?.skillCA?.id == ca.skillId.id;
}

/// <summary>The record of a draw by skill.</summary>
public class BuffDrawCardByIdCA : BuffDrawCardBaseCA
{
    [Reference<SkillFactory>("技能")] public FactoryOrder skillId = new();
}

/// <summary>Draws the cards of one of its owner's skills.</summary>
public class BuffDrawCardBySkill(BuffDrawCardBySkillCA ca) : BuffDrawCardBase(ca)
{
    public new BuffDrawCardBySkillCA ca => (BuffDrawCardBySkillCA)base.ca;

    protected override bool Compare(LinkNode<CardProperty> node) => node.item!.originalSkillID == (owner as Player)?.SkillOf(ca.skillSelect)?.id;
}

/// <summary>The record of a draw by the index of a skill.</summary>
public class BuffDrawCardBySkillCA : BuffDrawCardBaseCA
{
    [Choice<Enum_Buff.SkillSelect>("技能选择")] public string skillSelect = nameof(Enum_Buff.SkillSelect.Default);
}

/// <summary>Draws cards with certain tags.</summary>
public class BuffDrawCardByTags(BuffDrawCardByTagsCA ca) : BuffDrawCardBase(ca)
{
    public new BuffDrawCardByTagsCA ca => (BuffDrawCardByTagsCA)base.ca;

    protected override bool Compare(LinkNode<CardProperty> node) =>
        (!ca.isSelf || node.item!.card?.owner == owner) && base.Compare(node) && CardPick.HasTags(node.item!, ca.tagList, ca.tagType);
}

/// <summary>The record of a draw by tag.</summary>
public class BuffDrawCardByTagsCA : BuffDrawCardBaseCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Property("仅自身卡牌")] public bool isSelf;
}

/// <summary>Draws the most expensive card of a pile.</summary>
public class BuffDrawCardWithMaxCost(BuffDrawCardWithMaxCostCA ca) : BuffDrawCardBase(ca)
{
    public new BuffDrawCardWithMaxCostCA ca => (BuffDrawCardWithMaxCostCA)base.ca;

    protected override void DrawCard()
    {
        if (!Cards.IsHandCardNotFull(ca.isOverHandNum))
            return;
        var isFromDeck = ca.cardSource switch
        {
            "PrecedenceDeck" => Cards.deck.count > 0,
            "PrecedenceGraveyard" => Cards.graveyard.count == 0,
            "OnlyGraveyard" => false,
            _ => true,
        };
        if (isFromDeck)
            Cards.CheckDeck();
        var nodes = CardPick.From((isFromDeck ? Cards.deck : Cards.graveyard).first);
        if (nodes.Count == 0)
            return;
        var mostSN = nodes.Max(static node => node.item!.GetCostSN(true));
        nodes.RemoveAll(node => node.item!.GetCostSN(true) != mostSN);
        var chosen = nodes[ca.isRandom && nodes.Count > 1 ? CardPick.Draw(nodes.Count) : 0];
        chosen.Detach();
        DealCardToHand(chosen, isFromDeck ? Enum_Cards.CardViewState.SearchFromDeck : Enum_Cards.CardViewState.SearchFromGrave);
    }
}

/// <summary>The record of a draw of the most expensive card.</summary>
public class BuffDrawCardWithMaxCostCA : BuffDrawCardBaseCA;

/// <summary>Puts one of its holder's team cards into the deck.</summary>
public class BuffDrawTeamCard(BuffDrawTeamCardCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is { } cards && CardPick.From(cards.teamCardLink.first).Find(node => node.item!.card?.owner == target) is { } node)
        {
            node.Detach();
            cards.DealCard(node, Enum_Cards.CardViewState.CreateToDeck, true, false);
        }
        return 0;
    }
}

/// <summary>The record of a team card that is put into the deck.</summary>
public class BuffDrawTeamCardCA : BuffBaseCA;
