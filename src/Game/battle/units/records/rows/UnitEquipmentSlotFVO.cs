/// <summary>A place for one kind of equipment.</summary>
public class UnitEquipmentSlotFVO
{
    public FactoryOrder tagID = new();
}
