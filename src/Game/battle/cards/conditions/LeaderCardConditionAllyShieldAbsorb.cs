/// <summary>Counts what the shields of the side absorb.</summary>
public class LeaderCardConditionAllyShieldAbsorb : LeaderCardConditionBase
{
    public LeaderCardConditionAllyShieldAbsorb(LeaderCardConditionAllyShieldAbsorbCA ca) : base(ca) { }

    public override void AddListener() => _eventManager.AddListener<Unit, int>(Enum_Event.ShieldAbsorb, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<Unit, int>(Enum_Event.ShieldAbsorb, Count);

    private void Count(Unit unit, int amount)
    {
        if (unit.selfMask == Leader?.selfMask)
            AddProgress(amount);
    }
}
