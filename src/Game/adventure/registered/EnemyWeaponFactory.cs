/// <summary>The records of: enemy weapon.</summary>
public class EnemyWeaponFactory : FactoryBase;
