/// <summary>A set of equipment.</summary>
public class EquipmentSetBase(EquipmentSetBaseCA ca) : Product(ca)
{
    public new EquipmentSetBaseCA ca = ca;
}
