/// <summary>Gives a buff to all around its holder, again and again.</summary>
public class BuffHalo(BuffHaloCA ca) : BuffSustain(ca)
{
    private readonly List<Unit> _targetList = [];

    public new BuffHaloCA ca = ca;

    private int _intervalFrame;

    public override void InitParams()
    {
        base.InitParams();
        _intervalFrame = 0;
    }

    public override void Update()
    {
        base.Update();
        if (++_intervalFrame <= ca.intervalFrame)
            return;
        _intervalFrame = 0;
        if (target is not Unit unit || owner is null || ca.buffId.id < 1)
            return;
        UpdateTargetList(unit, owner);
        foreach (var found in _targetList)
        {
            var next = _buffFactory.Produce(ca.buffId.id, unit, snapshot, action, found, positionSN, isSkill, from, fromUnitSID)!;
            if (next is BuffDamage damage)
                damage.isDotUpdate = true;
            found.AddBuff(next);
        }
    }

    private void UpdateTargetList(Unit unit, Unit caster)
    {
        _targetList.Clear();
        if (ca.radius_SN < 1)
            return;
        var centre = unit.GetUnitOffsetPosition();
        var mask = TargetFilter.CountMask(ca.targetType, caster) ?? 0;
        Partner.Manager<UnitManager>().GetTargetList(
            TargetFilter.FindCandidates(
                Partner.Manager<HitTestManager>(), ca.targetType, mask, centre.x_SN, centre.y_SN, ca.radius_SN, TargetFilter.AroundHalfHeightSN, caster, unit, false, false), _targetList, ca.targetCount,
            ca.condition, ca.attributeType, ca.numberType, ca.number_SN, ca.targetTagList, ca.filterBuffFO.id, ca.filterBuffJudgeType, ca.filterBuffLevel,
            ca.filterBuffTypeFO.id, ca.filterStance, ca.filterPosition, centre.x_SN, caster, ca.isAimSelf, false, "Or");
    }
}
