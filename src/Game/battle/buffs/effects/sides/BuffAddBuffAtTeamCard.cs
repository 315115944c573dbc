/// <summary>Gives buffs to the cards in the hand, and removes them when a card leaves it.</summary>
public class BuffAddBuffAtTeamCard(BuffAddBuffAtTeamCardCA ca) : BuffSustain(ca)
{
    public new BuffAddBuffAtTeamCardCA ca => (BuffAddBuffAtTeamCardCA)base.ca;

    protected override Enum_Event? TriggerEvent => Enum_Event.DiscardCard;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        AddHandBuff(true);
        return 0;
    }

    public override void AddListener()
    {
        eventManager.AddListener<CardProperty>(Enum_Event.GuildanceCondition_GetCardInHand, OnSwitchCardState);
        eventManager.AddListener<CardProperty>(Enum_Event.GuildanceCondition_ChangeCard, OnSwitchCardState);
        eventManager.AddListener<CardProperty>(Enum_Event.AfterUseCard, AfterUseCard);
        eventManager.AddListener<Card, bool, bool>(Enum_Event.DiscardCard, Discard);
    }

    protected override void Undo() => AddHandBuff(false);

    private void AddHandBuff(bool isAddBuff)
    {
        if (CardPick.CardsOf(target) is not { } cards)
            return;
        foreach (var card in CardPick.Of(cards.hand))
            if (card.state == Enum_Cards.CardViewState.InHand)
                AddBuff(card, isAddBuff);
        if (cards.leaderCard is { } leader)
            AddBuff(leader, isAddBuff);
    }

    private void AddBuff(CardProperty card, bool isAddBuff)
    {
        if (!isAddBuff || card.card is null || !CheckTargetsCard(card) || !CompareTool.CardTagCompare(card.card, ca.judgeTagList, ca.judgeType, false))
        {
            AfterUseCard(card);
            return;
        }
        foreach (var row in ca.list)
            if (row.buff.id > 0)
                AddNext(row.buff.id, card);
    }

    private bool CheckTargetsCard(CardProperty card) => !ca.isTargetsCardOnly || target is Unit unit && card.card?.owner == unit;

    private void OnSwitchCardState(CardProperty card)
    {
        // Before the start is complete, a card that one of the buffs changes already gets the others.
        if (IsStart && !IsEnd && CheckTargetsCard(card) && (card.state == Enum_Cards.CardViewState.InHand || card.isLeaderCard))
            AddBuff(card, true);
    }

    private void Discard(Card card, bool isSkill, bool isDiscardButton)
    {
        if (card.cardProperty is { } held)
            AfterUseCard(held);
    }

    private void AfterUseCard(CardProperty card)
    {
        if (!CheckTargetsCard(card))
            return;
        var marks = new List<BuffSustain>();
        foreach (var row in ca.list)
            if (row.buff.id > 0)
                card.buffSystem.GetAllSpecifiedBuff(row.buff.id, marks);
        // The end of one buff may remove others.
        var levels = 0;
        foreach (var mark in marks)
            levels += mark.isRecycled ? 0 : mark.Dispel(mark.levelMax, true);
        if (levels > 0)
            AddSnapshotValueSN(SafeMath.IntToSafeNumber(levels), "DispelLevel", "Number");
    }
}

/// <summary>The record of buffs for the cards in the hand.</summary>
public class BuffAddBuffAtTeamCardCA : BuffSustainCA
{
    [Property("buff列表", Columns = "buff")] public List<BuffAddBuffAtTeamCardFVO> list = [];

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("判断标签列表", Columns = "tagId")] public List<CardTagFVO> judgeTagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string judgeType = nameof(Enum_Buff.CheckTagType.And);

    /// <summary>Only cards of the holder get the buffs.</summary>
    [Property("仅目标自身卡牌")] public bool isTargetsCardOnly;
}

/// <summary>A buff for cards.</summary>
public class BuffAddBuffAtTeamCardFVO
{
    [Reference<BuffFactory>("buff")] public FactoryOrder buff = new();
}
