/// <summary>Lets a ring run over the picture and bend it.</summary>
public class ShockWave : PostProcessBase
{
    protected override string ShaderName => "ShockWave";
}
