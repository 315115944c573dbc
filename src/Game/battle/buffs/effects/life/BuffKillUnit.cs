/// <summary>Kills a unit, whatever protects it.</summary>
public class BuffKillUnit(BuffKillUnitCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as Unit)?.Dead();
        return 0;
    }
}

/// <summary>The record of a buff that kills.</summary>
public class BuffKillUnitCA : BuffBaseCA;
