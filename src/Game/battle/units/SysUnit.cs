/// <summary>An invisible unit that owns the buffs of a side or of the weather.</summary>
public class SysUnit : Unit
{
    public SysUnit(SysUnitCA ca) : base(ca) { }

    public override void Update() { }
}

/// <summary>The record of the unit that owns the buffs of a side or of the weather.</summary>
public class SysUnitCA : UnitCA;
