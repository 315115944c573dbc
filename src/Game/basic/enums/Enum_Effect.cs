/// <summary>Enumerations of visual effects.</summary>
public static class Enum_Effect
{
    /// <summary>
    /// Front is -5000 and Behind 5000, so a lower number lies nearer the front. Top is lowest, with
    /// four layers in steps of one right behind it.
    /// </summary>
    public enum Enum_EffectOrder
    {
        Ground = 0,
        Front = -5000,
        Behind = 5000,
        Top = -10000,
        HitEffectLayer = -9999,
        EffectShineBehind = -9998,
        EffectShineTop = -9997,
        AboveEffectShine = -9996,
    }

    /// <summary>
    /// Match with Enum_EffectOrder by name: Ground is 2 here and 0 there.
    /// </summary>
    public enum Enum_OrderType
    {
        Battle, UI, Ground, Top, HitEffectLayer, EffectShineBehind, EffectShineTop, AboveEffectShine,
    }
}
