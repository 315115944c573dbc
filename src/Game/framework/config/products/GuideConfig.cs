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

/// <summary>The order of the guides.</summary>
public class GuideConfigCA : ConfigCA
{
    public bool skipGuide;
    public List<GuideConfigFVO> guideList = [];
}

/// <summary>One guide in the order of guides.</summary>
public class GuideConfigFVO
{
    public int guideNO;
    public FactoryOrder guideId = new();
}
