/// <summary>What a piece of equipment is worth as experience.</summary>
public class EquipmentTemplateListFVO
{
    public FactoryOrder equipmentId = new();
    public int exp;
}
