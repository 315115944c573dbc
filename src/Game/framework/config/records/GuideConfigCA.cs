/// <summary>The order of the guides.</summary>
public class GuideConfigCA : ConfigCA
{
    public bool skipGuide;
    public List<GuideConfigFVO> guideList = [];
}
