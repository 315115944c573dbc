/// <summary>The record of a note about a source of hits.</summary>
public class BuffRecordDataDamageSourceCA : BuffRecordDataBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageSource"/>.</summary>
    public string source = "";
}
