/// <summary>Something built into a piece of equipment.</summary>
public class EquipmentPluginFVO
{
    public FactoryOrder pluginId = new();
}
