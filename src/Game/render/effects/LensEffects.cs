/// <summary>Lets the picture tremble as over hot stones.</summary>
public class Distortion : PostProcessBase
{
    private const string Noise = "Shader/Noise/Noise1";

    protected override string ShaderName => "Distortion";

    public override void Init()
    {
        base.Init();
        Material!.Values.Set("_NoiseTex", Partner.ManagerOrNone<ResManager>()?.GetRes<Texture>(Noise));
    }
}

/// <summary>Turns the colours of the picture round.</summary>
public class InvertColor : PostProcessBase
{
    protected override string ShaderName => "Invert";
}

/// <summary>Blurs the picture outwards from its middle.</summary>
public class RadialBlur : PostProcessBase
{
    protected override string ShaderName => "RadialBlur";
}

/// <summary>Lets a ring run over the picture and bend it.</summary>
public class ShockWave : PostProcessBase
{
    protected override string ShaderName => "ShockWave";
}
