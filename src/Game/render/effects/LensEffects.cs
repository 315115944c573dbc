/// <summary>Heat haze: animated noise distorts the image.</summary>
public class Distortion : PostProcessBase
{
    private const string Noise = "Shader/Noise/Noise1";

    protected override string ShaderName => "Distortion";

    protected override Type Accepted => typeof(float);

    public override void Init()
    {
        base.Init();
        Material!.Values.Set("_NoiseTex", Partner.ManagerOrNone<ResManager>()?.GetRes<Texture>(Noise));
    }
}

/// <summary>Inverts the colours of the image.</summary>
public class InvertColor : PostProcessBase
{
    protected override string ShaderName => "Invert";

    protected override Type Accepted => typeof(Color);
}

/// <summary>Radial blur from the centre of the image.</summary>
public class RadialBlur : PostProcessBase
{
    protected override string ShaderName => "RadialBlur";

    protected override Type Accepted => typeof(float);
}

/// <summary>A shock wave: a ring that runs over the image and distorts it.</summary>
public class ShockWave : PostProcessBase
{
    protected override string ShaderName => "ShockWave";
}
