/// <summary>The record of a note about a periodic buff.</summary>
public class BuffRecordDotDamageCA : BuffRecordDataBaseCA
{
    public FactoryOrder buff = new();
}
