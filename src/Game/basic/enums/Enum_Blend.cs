/// <summary>Enumerations of colour blending.</summary>
public static class Enum_Blend
{
    public enum Enum_BlendType
    {
        normal, multiply, overlay,
    }
}
