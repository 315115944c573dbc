/// <summary>Counts the heals of certain units.</summary>
public class LeaderCardConditionHealUnit : LeaderCardConditionBase
{
    public new LeaderCardConditionHealUnitCA ca = null!;

    public LeaderCardConditionHealUnit(LeaderCardConditionHealUnitCA ca) : base(ca) { }

    protected override bool IsTimed => ca.isTimeProg;

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionHealUnitCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<Unit>(Enum_Event.OnHeal, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<Unit>(Enum_Event.OnHeal, Count);

    private void Count(Unit unit)
    {
        if (CheckUnitSide(ca.targetType, unit) && CompareTool.CheckUnitTag(ca.tagList, unit.ca.tagList, ca.tagType))
            AddProgress(ca.progAddNum);
    }
}
