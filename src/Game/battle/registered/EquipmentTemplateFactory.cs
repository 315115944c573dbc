/// <summary>The records of: equipment template.</summary>
public class EquipmentTemplateFactory : FactoryBase;
