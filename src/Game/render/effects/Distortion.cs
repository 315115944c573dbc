/// <summary>Lets the picture tremble as over hot stones.</summary>
public class Distortion : PostProcessBase
{
    private const string Noise = "Shader/Noise/Noise1";

    protected override string ShaderName => "Distortion";

    public override void Init()
    {
        base.Init();
        Material!.Values.Set("_NoiseTex", (CBus.Instance.GetManager("ResManager", true) as ResManager)?.GetRes<Texture>(Noise));
    }
}
