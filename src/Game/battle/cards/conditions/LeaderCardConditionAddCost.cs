/// <summary>Counts the energy that cards take.</summary>
public class LeaderCardConditionAddCost : LeaderCardConditionBase
{
    public LeaderCardConditionAddCost(LeaderCardConditionAddCostCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<int>(Enum_Event.LeaderConditionAddCost, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<int>(Enum_Event.LeaderConditionAddCost, Count);

    private void Count(int cost) => AddProgress(cost);
}
