/// <summary>The records of the weapons on coaches.</summary>
public class HomeWeaponFactory : FactoryBase;
