/// <summary>The records of weapons of the arena's foes.</summary>
public class EnemyWeaponFactory : FactoryBase;
