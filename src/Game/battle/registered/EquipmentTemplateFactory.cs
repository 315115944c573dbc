/// <summary>The records of patterns for equipment.</summary>
public class EquipmentTemplateFactory : FactoryBase;
