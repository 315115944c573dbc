/// <summary>Counts cards with certain tags that leave the battle.</summary>
public class LeaderCardConditionExiledCardByTag : LeaderCardConditionBase
{
    public new LeaderCardConditionExiledCardByTagCA ca = null!;

    public LeaderCardConditionExiledCardByTag(LeaderCardConditionExiledCardByTagCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionExiledCardByTagCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<CardProperty>(Enum_Event.ExiledCard, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<CardProperty>(Enum_Event.ExiledCard, Count);

    private void Count(CardProperty card)
    {
        if (card.card is { } own && CompareTool.CardTagCompare(own, ca.tagList, ca.tagType, false))
            AddProgress(1);
    }
}
