/// <summary>One guide in the order of guides.</summary>
public class GuideConfigFVO
{
    public int guideNO;
    public FactoryOrder guideId = new();
}
