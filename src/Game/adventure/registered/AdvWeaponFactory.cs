/// <summary>The records of weapons of the arena.</summary>
public class AdvWeaponFactory : FactoryBase;
