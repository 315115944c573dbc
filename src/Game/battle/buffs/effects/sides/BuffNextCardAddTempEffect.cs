/// <summary>Gives a buff to the cards in the hand, until the given number of them have been played.</summary>
public class BuffNextCardAddTempEffect(BuffNextCardAddTempEffectCA ca) : BuffSustain(ca)
{
    private readonly OrderedDictionary<string, CardProperty> _markedCards = [];

    private int _usedCount;
    private Unit? _master;

    public new BuffNextCardAddTempEffectCA ca => (BuffNextCardAddTempEffectCA)base.ca;

    protected override Enum_Event? TriggerEvent => Enum_Event.AfterUseCard;

    public override int OnStart(IBuffSystem target)
    {
        _usedCount = 0;
        _master = target as Unit ?? (target as CardProperty)?.card?.owner;
        _markedCards.Clear();
        base.OnStart(target);
        foreach (var card in CardPick.CardsOf(target) is { } cards ? CardPick.Of(cards.hand) : [])
            if (card.state == Enum_Cards.CardViewState.InHand)
                InHand(card);
        return 0;
    }

    public override void OnEnd()
    {
        base.OnEnd();
        var marked = _markedCards.ToArray();
        _markedCards.Clear();
        foreach (var (id, card) in marked)
            if (card.uniqueId == id && card.buffSystem.GetSpecifiedBuff(ca.buff.id) is { } mark)
                mark.Dispel(mark.levelMax, true);
    }

    public override void AddListener()
    {
        eventManager.AddListener<CardProperty>(Enum_Event.GuildanceCondition_GetCardInHand, InHand);
        eventManager.AddListener<CardProperty>(Enum_Event.AfterUseCard, AfterUseCard);
    }

    private void InHand(CardProperty card)
    {
        if (IsEnd || card.card is null || !CheckIsOnlyMineAndCardCost(card) || !CompareTool.CardTagCompare(card.card, ca.tagList, ca.tagType, false))
            return;
        AddNext(ca.buff.id, card);
        _markedCards.TryAdd(card.uniqueId, card);
    }

    private bool CheckIsOnlyMineAndCardCost(CardProperty card) =>
        (!ca.isOnlyMine || card.card?.owner == _master) && (ca.condition == "All" || Comparison.Holds(ca.condition, card.GetCostSN(true), ca.cost_SN));

    private void AfterUseCard(CardProperty card)
    {
        if (_markedCards.Remove(card.uniqueId) && card.buffSystem.GetSpecifiedBuff(ca.buff.id) is not null && ++_usedCount == ca.times)
            Dispel(levelMax, true);
    }
}

/// <summary>The record of a buff for the next played cards.</summary>
public class BuffNextCardAddTempEffectCA : BuffSustainCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Choice<Enum_Buff.Condition>("费用条件")] public string condition = nameof(Enum_Buff.Condition.Max);
    [Property("比较费用")] public long cost_SN = 10000;
    [Property("仅自身卡牌")] public bool isOnlyMine;

    /// <summary>The number of cards; -1 for no limit.</summary>
    [Property("使用次数")] public int times = -1;

    /// <summary>A lasting buff, since only cards that still have it when they are played are counted.</summary>
    [BuffOf("添加buff", BuffFactory.Group.OfCard | BuffFactory.Group.General)] public FactoryOrder buff = new();
}
