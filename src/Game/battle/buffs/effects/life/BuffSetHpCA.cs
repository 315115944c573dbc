/// <summary>The record of a number of hit points.</summary>
public class BuffSetHpCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.AttributeNumType"/>: a number, or a share of the most there can be.</summary>
    public string type = "";

    public long num_SN;
    public string source = "";
    public string customDataTag = "";
}
