/// <summary>Counts certain units that fall.</summary>
public class LeaderCardConditionUnitKilled : LeaderCardConditionBase
{
    public new LeaderCardConditionUnitKilledCA ca = null!;

    public LeaderCardConditionUnitKilled(LeaderCardConditionUnitKilledCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionUnitKilledCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<Unit>(Enum_Event.UnitKilled, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<Unit>(Enum_Event.UnitKilled, Count);

    private void Count(Unit unit)
    {
        if (CheckUnitSide(ca.targetType, unit) && CompareTool.CheckUnitTag(ca.tagList, unit.ca.tagList, ca.tagType))
            AddProgress(1);
    }
}
