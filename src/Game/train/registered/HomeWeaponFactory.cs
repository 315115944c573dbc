/// <summary>The records of: home weapon.</summary>
public class HomeWeaponFactory : FactoryBase;
