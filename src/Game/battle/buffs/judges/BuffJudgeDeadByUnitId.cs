/// <summary>Asks whether somebody has fallen, or is alive.</summary>
public class BuffJudgeDeadByUnitId(BuffJudgeDeadByUnitIdCA ca) : BuffJudge(ca)
{
    public new BuffJudgeDeadByUnitIdCA ca = ca;

    protected override bool IsMet(IBuffSystem holder)
    {
        if (!Enum.TryParse<Enum_Unit.SelfMask>(ca.team, out var side))
            return false;
        var (units, mask, id) = (Partner.Manager<UnitManager>(), (int)side, ca.unit.id);
        var found = ca.isDead
            ? id > 0 ? units.GetDeadUnit(mask, id) : units.GetDeadUnitbyTag(mask, ca.targetTagList)
            : id > 0 ? units.GetUnit(mask, id) : units.GetUnitByTag(mask, ca.targetTagList);
        return found is not null;
    }
}
