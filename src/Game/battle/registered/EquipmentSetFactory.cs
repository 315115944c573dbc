/// <summary>The records of sets of equipment.</summary>
public class EquipmentSetFactory : FactoryBase;
