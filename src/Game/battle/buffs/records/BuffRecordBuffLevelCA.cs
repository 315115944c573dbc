/// <summary>The record of a note about a buff.</summary>
public class BuffRecordBuffLevelCA : BuffRecordDataBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.Target"/>.</summary>
    public string targetType = "";

    public FactoryOrder buffId = new();
}
