/// <summary>A parameter that grows with the level: one row for each.</summary>
public class GrowthTagCA : CABase
{
    public string tag = "";
    public List<GrowthTagFVO> growthTagList = [];
}
