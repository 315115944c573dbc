/// <summary>Counts cards that are made, or made into others.</summary>
public class LeaderCardConditionCreateCardCount : LeaderCardConditionBase
{
    public new LeaderCardConditionCreateCardCountCA ca = null!;

    public LeaderCardConditionCreateCardCount(LeaderCardConditionCreateCardCountCA ca) : base(ca) { }

    protected override bool IsTimed => ca.isTimeProg;

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionCreateCardCountCA)base.ca;
    }

    public override void AddListener()
    {
        _eventManager.AddListener<CardProperty>(Enum_Event.GuildanceCondition_CreateCard, Count);
        _eventManager.AddListener<CardProperty>(Enum_Event.GuildanceCondition_ChangeCard, Count);
    }

    public override void RemoveListener()
    {
        _eventManager.RemoveListener<CardProperty>(Enum_Event.GuildanceCondition_CreateCard, Count);
        _eventManager.RemoveListener<CardProperty>(Enum_Event.GuildanceCondition_ChangeCard, Count);
    }

    private void Count(CardProperty card)
    {
        if (card.card is { } own && CompareTool.CardTagCompare(own, ca.tagList, ca.tagType, false))
            AddProgress(ca.progAddNum);
    }
}
