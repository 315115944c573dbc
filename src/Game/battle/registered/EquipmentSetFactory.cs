/// <summary>The records of: equipment set.</summary>
public class EquipmentSetFactory : FactoryBase;
