/// <summary>A line between two stations: how it looks along the way, and its pins.</summary>
public class HomeLineCA : CABase
{
    public List<HomeLineFVO> lineMsg = [];
    public List<MapNeedleInfo> mapNeedleList = [];
}

/// <summary>A stretch of a line that looks the same.</summary>
public class HomeLineFVO
{
    public double lineMin;
    public double lineMax;

    /// <summary>How it looks.</summary>
    public FactoryOrder id = new();
}
