/// <summary>The record of a note about zones on the ground.</summary>
public class BuffRecordEnvCountByIDCA : BuffRecordDataBaseCA
{
    public FactoryOrder env = new();
}
