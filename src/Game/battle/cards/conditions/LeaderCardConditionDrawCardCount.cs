/// <summary>Counts the cards that come into a hand.</summary>
public class LeaderCardConditionDrawCardCount : LeaderCardConditionBase
{
    public new LeaderCardConditionDrawCardCountCA ca = null!;

    public LeaderCardConditionDrawCardCount(LeaderCardConditionDrawCardCountCA ca) : base(ca) { }

    protected override bool IsTimed => ca.isTimeProg;

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionDrawCardCountCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<CardProperty, bool>(Enum_Event.LeaderConditionDrawCard2HandCount, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<CardProperty, bool>(Enum_Event.LeaderConditionDrawCard2HandCount, Count);

    private void Count(CardProperty card, bool isFromDeck)
    {
        if ((isFromDeck || !ca.isOnlyDeck) && card.card is { } own && CompareTool.CardTagCompare(own, ca.tagList, ca.tagType, false))
            AddProgress(ca.progAddNum);
    }
}
