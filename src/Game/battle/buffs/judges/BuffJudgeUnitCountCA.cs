/// <summary>The record of a question about the units around.</summary>
public class BuffJudgeUnitCountCA : UnitCountCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeCondition = "";

    public int count;
}
