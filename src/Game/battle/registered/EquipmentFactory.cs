/// <summary>The records of equipment.</summary>
public class EquipmentFactory : FactoryBase;
