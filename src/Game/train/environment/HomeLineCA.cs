/// <summary>A line between two stations: how it looks along the way, and its pins.</summary>
public class HomeLineCA : CABase
{
    public List<HomeLineFVO> lineMsg = [];
    public List<MapNeedleInfo> mapNeedleList = [];
}
