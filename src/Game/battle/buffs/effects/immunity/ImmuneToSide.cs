/// <summary>Keeps one side from choosing its holder as a target.</summary>
public abstract class ImmuneToSide(BuffSustainCA ca) : BuffSustain(ca)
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
            Flag(unit) = IsBorn(unit.ca);
    }

    protected abstract ref bool Flag(Unit unit);

    /// <summary>Whether a unit's record says so already.</summary>
    protected abstract bool IsBorn(UnitCA record);
}
