/// <summary>Nobody to be seen: the owner of the buffs that a side or the weather gives.</summary>
public class SysUnit : Unit
{
    public new SysUnitCA ca = null!;

    public SysUnit(SysUnitCA ca) : base(ca) { }
}
