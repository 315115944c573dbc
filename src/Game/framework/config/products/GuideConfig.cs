/// <summary>The order of the guides.</summary>
public class GuideConfig(GuideConfigCA ca) : ConfigBase<GuideConfigCA>(ca);

/// <summary>The order of the guides.</summary>
public class GuideConfigCA : ConfigCA
{
    [Heading("引导")]
    [Property("跳过引导")] public bool skipGuide;

    [Property("引导流程", Columns = "guideNO#guideId")] public List<GuideConfigFVO> guideList = [];
}

/// <summary>One guide in the order of guides.</summary>
public class GuideConfigFVO
{
    [Property("序号|大于0才有效，同一批引导序号相同")] public int guideNO;
    [Reference<GuideFactory>("引导")] public FactoryOrder guideId = new();
}
