/// <summary>A line between two stations: its looks along the way, and its pins.</summary>
public class HomeLineCA : CABase
{
    [Property("路段信息", Columns = "lineMin#lineMax#id")] public List<HomeLineFVO> lineMsg = [];

    [Heading("", "大地图事件")]
    [Property("插针列表", Columns = "id")] public List<MapNeedleInfo> mapNeedleList = [];
}

/// <summary>A stretch of a line that looks the same.</summary>
public class HomeLineFVO
{
    [Obsolete, Property("开始距离")] public double lineMin;
    [Property("结束距离")] public double lineMax;

    /// <summary>The record of its look.</summary>
    [Reference<TrainRoadMsgFactory>("")] public FactoryOrder id = new();
}
