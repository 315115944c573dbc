/// <summary>Enumerations of full-screen effects.</summary>
public static class Enum_PostProcess
{
    public enum EffectType
    {
        None, Distortion, Blend, ShockWave, RadialBlur, InvertColor,
    }
}
