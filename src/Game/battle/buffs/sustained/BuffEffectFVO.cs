/// <summary>An effect that a buff or a bullet shows.</summary>
public class BuffEffectFVO
{
    [Reference<EffectFactory>("特效")] public FactoryOrder effectId = new();
    [Choice<Enum_Buff.EffectPoint>("特效位置")] public string effectPointType = nameof(Enum_Buff.EffectPoint.Effect);
    [Property("偏移X")] public double offsetX;
    [Property("偏移Y")] public double offsetY;
}
