/// <summary>A follow-up buff, and which unit gets it.</summary>
public class BuffDotEffectFVO
{
    [Choice<Enum_Buff.Target>("目标")] public string targetType = nameof(Enum_Buff.Target.Target);
    [Reference<BuffFactory>("执行buff")] public FactoryOrder buffId = new();
}
