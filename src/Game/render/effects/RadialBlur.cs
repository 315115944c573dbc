/// <summary>Blurs the picture outwards from its middle.</summary>
public class RadialBlur : PostProcessBase
{
    protected override string ShaderName => "RadialBlur";
}
