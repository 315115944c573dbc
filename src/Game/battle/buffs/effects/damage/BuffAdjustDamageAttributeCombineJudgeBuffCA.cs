/// <summary>The record of other numbers for hits that a judge picks.</summary>
public class BuffAdjustDamageAttributeCombineJudgeBuffCA : BuffAdjustDamageAttributeBaseCA
{
    public FactoryOrder judgeBuff = new();

    /// <summary>The name of an <see cref="Enum_Buff.Target"/>: who is asked.</summary>
    public string tTarget = "";
}
