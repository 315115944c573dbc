/// <summary>What equipment is worth as experience.</summary>
public class EquipmentTemplateBase(EquipmentTemplateBaseCA ca) : Product(ca)
{
    public new EquipmentTemplateBaseCA ca = ca;
}
