/// <summary>Counts the steps by which the leader's card is charged.</summary>
public class LeaderCardConditionCardCharge : LeaderCardConditionBase
{
    public LeaderCardConditionCardCharge(LeaderCardConditionBaseCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<CardProperty, int>(Enum_Event.CardCharge, Count);

    private void Count(CardProperty card, int steps)
    {
        if (card.isLeaderCard)
            AddProgress(steps);
    }
}

/// <summary>The record of a condition that counts the steps by which the leader's card is charged.</summary>
public class LeaderCardConditionCardChargeCA : LeaderCardConditionBaseCA;

/// <summary>Counts cards that are created or changed.</summary>
public class LeaderCardConditionCreateCardCount(LeaderCardConditionCreateCardCountCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionCreateCardCountCA ca => (LeaderCardConditionCreateCardCountCA)base.ca;

    protected override bool IsTimed => ca.isTimeProg;

    public override void AddListener()
    {
        _eventManager.AddListener<CardProperty>(Enum_Event.GuildanceCondition_CreateCard, Count);
        _eventManager.AddListener<CardProperty>(Enum_Event.GuildanceCondition_ChangeCard, Count);
    }

    private void Count(CardProperty card)
    {
        if (card.card is { } own && CompareTool.CardTagCompare(own, ca.tagList, ca.tagType, false))
            AddProgress(ca.progAddNum);
    }
}

/// <summary>The record of a condition that counts created or changed cards.</summary>
public class LeaderCardConditionCreateCardCountCA : LeaderCardConditionBaseCA
{
    [References<TagFactory>("标签列表", "标签", Columns = "tagId")] public List<CardTagFVO> tagList = [];
    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Property("进度是否为CD", After = nameof(isInformalData))] public bool isTimeProg;
    [Property("满足一次条件增加的进度")] public int progAddNum = 1;
}

/// <summary>Counts discarded cards with certain tags.</summary>
public class LeaderCardConditionDiscardCardByTag(LeaderCardConditionDiscardCardByTagCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionDiscardCardByTagCA ca => (LeaderCardConditionDiscardCardByTagCA)base.ca;

    public override void AddListener() => _eventManager.AddListener<Card, bool, bool>(Enum_Event.DiscardCard, Count);

    private void Count(Card card, bool isSkill, bool isDiscardButton)
    {
        if (CompareTool.CardTagCompare(card, ca.tagList, ca.tagType, false))
            AddProgress(1);
    }
}

/// <summary>The record of a condition that counts discarded cards with certain tags.</summary>
public class LeaderCardConditionDiscardCardByTagCA : LeaderCardConditionBaseCA
{
    [References<TagFactory>("标签列表", "标签", Columns = "tagId")] public List<CardTagFVO> tagList = [];
    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
}

/// <summary>Counts the cards that enter a hand.</summary>
public class LeaderCardConditionDrawCardCount(LeaderCardConditionDrawCardCountCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionDrawCardCountCA ca => (LeaderCardConditionDrawCardCountCA)base.ca;

    protected override bool IsTimed => ca.isTimeProg;

    public override void AddListener() => _eventManager.AddListener<CardProperty, bool>(Enum_Event.LeaderConditionDrawCard2HandCount, Count);

    private void Count(CardProperty card, bool isFromDeck)
    {
        if ((isFromDeck || !ca.isOnlyDeck) && card.card is { } own && CompareTool.CardTagCompare(own, ca.tagList, ca.tagType, false))
            AddProgress(ca.progAddNum);
    }
}

/// <summary>The record of a condition that counts the cards that enter a hand.</summary>
public class LeaderCardConditionDrawCardCountCA : LeaderCardConditionBaseCA
{
    [References<TagFactory>("标签列表", "标签", Columns = "tagId")] public List<CardTagFVO> tagList = [];
    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Property("仅牌库抽卡")] public bool isOnlyDeck = true;
    [Property("进度是否为CD", After = nameof(isInformalData))] public bool isTimeProg;
    [Property("满足一次条件增加的进度")] public int progAddNum = 1;
}

/// <summary>Counts cards with certain tags that leave the battle.</summary>
public class LeaderCardConditionExiledCardByTag(LeaderCardConditionExiledCardByTagCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionExiledCardByTagCA ca => (LeaderCardConditionExiledCardByTagCA)base.ca;

    public override void AddListener() => _eventManager.AddListener<CardProperty>(Enum_Event.ExiledCard, Count);

    private void Count(CardProperty card)
    {
        if (card.card is { } own && CompareTool.CardTagCompare(own, ca.tagList, ca.tagType, false))
            AddProgress(1);
    }
}

/// <summary>The record of a condition that counts cards with certain tags that leave the battle.</summary>
public class LeaderCardConditionExiledCardByTagCA : LeaderCardConditionDiscardCardByTagCA;

/// <summary>Counts the cards that are played, except the leader's own.</summary>
public class LeaderCardConditionUseCard(LeaderCardConditionUseCardCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionUseCardCA ca => (LeaderCardConditionUseCardCA)base.ca;

    public override void AddListener() => _eventManager.AddListener<CardProperty>(Enum_Event.AfterUseCard, Count);

    private void Count(CardProperty card)
    {
        if (card.isLeaderCard)
            return;
        if ((ca.cardId.id < 1 || ca.cardId.id == card.card?.ca.id) && Comparison.Holds(ca.condition, card.GetCostSN(true), ca.cost_SN))
            AddProgress(1);
        else if (ca.isContinuous)
            SetProgress(0);
    }
}

/// <summary>The record of a condition that counts the cards that are played, except the leader's own.</summary>
public class LeaderCardConditionUseCardCA : LeaderCardConditionBaseCA
{
    [Reference<CardFactory>("指定卡牌|不填任意卡牌都算")] public FactoryOrder cardId = new();
    [Choice<Enum_Buff.JudgeType>("判断费用")] public string condition = nameof(Enum_Buff.JudgeType.Greater);
    [Property("费用")] public long cost_SN = -10000;

    /// <summary>Any other card in between resets the count.</summary>
    [Property("需要连续使用，否则重置进度")] public bool isContinuous;
}

/// <summary>Counts played cards that have certain tags and lack others.</summary>
public class LeaderCardConditionUseCardByTag(LeaderCardConditionUseCardByTagCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionUseCardByTagCA ca => (LeaderCardConditionUseCardByTagCA)base.ca;

    protected override bool IsTimed => ca.isTimeProg;

    public override void AddListener() => _eventManager.AddListener<CardProperty>(Enum_Event.AfterUseCard, Count);

    private void Count(CardProperty card)
    {
        if (card.card is { } own && CompareTool.CardTagCompare(own, ca.reverseTagList, ca.reverseTagType, true) && CompareTool.CardTagCompare(own, ca.tagList, ca.tagType, false))
            AddProgress(Math.Max(ca.progAddNum, 1));
        else if (ca.isContinue)
            SetProgress(0);
    }
}

/// <summary>The record of a condition that counts played cards that have certain tags and lack others.</summary>
public class LeaderCardConditionUseCardByTagCA : LeaderCardConditionBaseCA
{
    [References<TagFactory>("标签列表|不填时使用任意卡牌都有效", "标签", Columns = "tagId")] public List<CardTagFVO> tagList = [];
    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [References<TagFactory>("反向标签列表|使用包含列表中标签的卡牌无效", "标签", Columns = "tagId")] public List<CardTagFVO> reverseTagList = [];
    [Choice<Enum_Buff.CheckTagType>("反向检索方式")] public string reverseTagType = nameof(Enum_Buff.CheckTagType.And);

    /// <summary>Any other card in between resets the count.</summary>
    [Property("连续使用|不满足条件需要重新累计")] public bool isContinue;

    [Property("进度是否为CD")] public bool isTimeProg;
    [Property("满足一次条件增加的进度")] public int progAddNum = 1;
}

/// <summary>Counts how often a deck is shuffled.</summary>
public class LeaderCardConditionShuffle : LeaderCardConditionBase
{
    public LeaderCardConditionShuffle(LeaderCardConditionShuffleCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener(Enum_Event.CardShuffle, Count);

    private void Count() => AddProgress(1);
}

/// <summary>The record of a condition that counts how often a deck is shuffled.</summary>
public class LeaderCardConditionShuffleCA : LeaderCardConditionBaseCA;

/// <summary>Counts how often the discard button is pressed.</summary>
public class LeaderCardConditionPressDiscardBtn : LeaderCardConditionBase
{
    public LeaderCardConditionPressDiscardBtn(LeaderCardConditionPressDiscardBtnCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener(Enum_Event.PressDiscardCardBtn, Count);

    private void Count() => AddProgress(1);
}

/// <summary>The record of a condition that counts how often the discard button is pressed.</summary>
public class LeaderCardConditionPressDiscardBtnCA : LeaderCardConditionBaseCA;
