/// <summary>Asks whether nobody of its holder's side is left.</summary>
public class BuffJudgeSurvival(BuffJudgeSurvivalCA ca) : BuffJudge(ca)
{
    public new BuffJudgeSurvivalCA ca = ca;

    protected override bool IsMet(IBuffSystem holder)
    {
        if (holder is not Unit unit)
            return false;
        // One unit that counts settles the answer as no. Summons are passed over unless
        // isIncludeSummon is set, so a side with only summons left then counts as gone.
        foreach (var living in Partner.Manager<UnitManager>().GetUnitList(unit.selfMask))
            if (ca.isIncludeSummon || living is not Summon)
                return false;
        return true;
    }
}
