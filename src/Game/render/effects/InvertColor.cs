/// <summary>Turns the colours of the picture round.</summary>
public class InvertColor : PostProcessBase
{
    protected override string ShaderName => "Invert";
}
