/// <summary>The record of a question about two numbers.</summary>
public class BuffJudgeAttributeSelfAndTargetCA : BuffBaseCA
{
    public string ownerAttributeType = "";
    public string targetAttributeType = "";

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";
}
