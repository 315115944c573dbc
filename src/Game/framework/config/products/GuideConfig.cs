/// <summary>The order of the guides.</summary>
public class GuideConfig(GuideConfigCA ca) : ConfigBase<GuideConfigCA>(ca);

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
