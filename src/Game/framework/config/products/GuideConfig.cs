/// <summary>The order of the guides.</summary>
public class GuideConfig : ConfigBase
{
    public new GuideConfigCA ca = null!;

    public GuideConfig(GuideConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (GuideConfigCA)base.ca;
    }
}
