/// <summary>The tags that stand for sides and jobs.</summary>
public class EnumConfigCA : ConfigCA
{
    public List<EnumConfigFVO> enumSideList = [];
    public List<EnumConfigFVO> enumJobList = [];
}
