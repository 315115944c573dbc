/// <summary>A piece of equipment. Battles read its record.</summary>
public class Equipment(EquipmentCA ca) : Product(ca)
{
    public new EquipmentCA ca = ca;
}
