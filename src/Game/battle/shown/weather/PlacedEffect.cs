/// <summary>Plays effects at positions on the lane; a no-op in headless battles.</summary>
internal static class PlacedEffect
{
    public static EffectBase? Play(FactoryOrder reference, long xSN, long ySN, long zSN)
    {
        if (reference.id < 1 || Partner.FactoryOrNone<EffectFactory>()?.Produce(reference.id) is not EffectBase effect)
            return null;
        effect.SetDirection(Enum_Unit.Direction.right);
        effect.SetPosition(SafeMath.SafeNumberToFloat(xSN), SafeMath.SafeNumberToFloat(ySN), SafeMath.SafeNumberToFloat(zSN));
        effect.Excute();
        return effect;
    }
}
