/// <summary>The record of the unit that owns the buffs of a side or of the weather.</summary>
public class SysUnitCA : UnitCA;
