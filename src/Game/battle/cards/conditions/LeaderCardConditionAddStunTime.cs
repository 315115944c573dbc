/// <summary>Counts how often foes are stunned.</summary>
public class LeaderCardConditionAddStunTime : LeaderCardConditionBase
{
    public LeaderCardConditionAddStunTime(LeaderCardConditionAddStunTimeCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<Unit>(Enum_Event.LeaderConditionAddStunTime, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<Unit>(Enum_Event.LeaderConditionAddStunTime, Count);

    private void Count(Unit unit)
    {
        if (unit.Side == Enum_Unit.Side.Team2)
            AddProgress(1);
    }
}
