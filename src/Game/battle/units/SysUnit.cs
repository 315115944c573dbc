/// <summary>Nobody to be seen: the owner of the buffs that a side or the weather gives.</summary>
public class SysUnit : Unit
{
    public SysUnit(SysUnitCA ca) : base(ca) { }

    public override void Update() { }
}
