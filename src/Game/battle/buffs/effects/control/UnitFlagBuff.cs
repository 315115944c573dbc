/// <summary>Sets a flag on its holder as long as it has a buff of this kind.</summary>
public abstract class UnitFlagBuff(BuffSustainCA ca, string effectType = "Null") : BuffSustain(ca, effectType)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            Flag(unit) = true;
        return 0;
    }

    public override void OnEnd()
    {
        base.OnEnd();
        if (IsStart && target is Unit unit)
            Flag(unit) = IsBorn(unit.ca) || HasAnother(unit);
    }

    protected abstract ref bool Flag(Unit unit);

    /// <summary>Whether the unit's record sets the flag permanently.</summary>
    protected abstract bool IsBorn(UnitCA record);

    private bool HasAnother(Unit unit)
    {
        foreach (var buff in unit.buffSystem.Walk(isLiveOnly: true))
            if (buff.GetType() == GetType())
                return true;
        return false;
    }
}
