/// <summary>The record of a question about a number.</summary>
public class BuffJudgeAttributeCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.AttributeType"/>.</summary>
    public string attributeType = "";

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType2"/>.</summary>
    public string judgeType = "";

    public long value_SN;
    public string valueTag = "";
}
