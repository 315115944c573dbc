/// <summary>Something that may be built into a piece of equipment.</summary>
public class EquipmentRandomPluginFVO
{
    public FactoryOrder pluginId = new();
    public int weight;
}
