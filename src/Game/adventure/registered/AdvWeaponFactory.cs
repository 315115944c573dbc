/// <summary>The records of: adv weapon.</summary>
public class AdvWeaponFactory : FactoryBase;
