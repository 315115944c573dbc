/// <summary>Counts thrown away cards with certain tags.</summary>
public class LeaderCardConditionDiscardCardByTag : LeaderCardConditionBase
{
    public new LeaderCardConditionDiscardCardByTagCA ca = null!;

    public LeaderCardConditionDiscardCardByTag(LeaderCardConditionDiscardCardByTagCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionDiscardCardByTagCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<Card, bool, bool>(Enum_Event.DiscardCard, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<Card, bool, bool>(Enum_Event.DiscardCard, Count);

    private void Count(Card card, bool isSkill, bool isDiscardBtn)
    {
        if (CompareTool.CardTagCompare(card, ca.tagList, ca.tagType, false))
            AddProgress(1);
    }
}
