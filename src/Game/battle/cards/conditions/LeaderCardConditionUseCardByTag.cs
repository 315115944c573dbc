/// <summary>Counts played cards that have certain tags and lack others.</summary>
public class LeaderCardConditionUseCardByTag : LeaderCardConditionBase
{
    public new LeaderCardConditionUseCardByTagCA ca = null!;

    public LeaderCardConditionUseCardByTag(LeaderCardConditionUseCardByTagCA ca) : base(ca) { }

    protected override bool IsTimed => ca.isTimeProg;

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionUseCardByTagCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<CardProperty>(Enum_Event.AfterUseCard, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<CardProperty>(Enum_Event.AfterUseCard, Count);

    private void Count(CardProperty card)
    {
        if (card.card is { } own && CompareTool.CardTagCompare(own, ca.reverseTagList, ca.reverseTagType, true) && CompareTool.CardTagCompare(own, ca.tagList, ca.tagType, false))
            AddProgress(Math.Max(ca.progAddNum, 1));
        else if (ca.isContinue)
            SetProgress(0);
    }
}
