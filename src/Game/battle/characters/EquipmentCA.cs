/// <summary>The record of a piece of equipment.</summary>
public class EquipmentCA : CABase
{
    public long attack_SN;
    public long healthPoint_SN;
    public long defence_SN;
    public FactoryOrder growthId = new();
    public FactoryOrder SetId = new();
}
