/// <summary>How much stronger foes are at each level.</summary>
public class GrowthAttributeMultiCA : CABase
{
    public List<GrowthMultiFVO> multiList = [];
}
