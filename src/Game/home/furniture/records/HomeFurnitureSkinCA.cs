namespace tarn.home;

/// <summary>How a piece of furniture looks, and where people stand when they use it.</summary>
[Unexported]
public class HomeFurnitureSkinCA : CABase
{
    [Property("标签列表", Columns = "id")] public List<FurnitureTagFVO> tagList = [];
    [Property("操作人数")] public int userMin = 1;
    [ByFactory] public List<HomeFurnitureOpPosVO> opPosList = [];
    [ByFactory] public List<HomeFurnitureOpPosVO> queueLinePos = [];
    [ByFactory] public List<HomeFurnitureOpPosVO> nextQueueLinePos = [];
    [ByFactory] public List<HomeFurnitureOpPosVO> trainManOpPosList = [];

    [Heading("")]
    [Property("家具占位挖洞")] public List<FurnitureHole> furnitureHoleList = [];

    [Summary(typeof(HomeFurnitureSkinFactory), nameof(HomeFurnitureSkinFactory.ShowDetail))]
    [Property("资源列表")] public List<HomeFurnitureResFVO> resList = [];

    /// <summary>What it stands on; hidden while it stands on another piece.</summary>
    [Property("底座资源列表")] public List<HomeFurnitureResFVO> baseResList = [];

    [Property("家具高度")] public double furHeight;
    [Property("家具地基高度")] public double furBaseHeight;

    /// <summary>How much higher than its top the next piece stands.</summary>
    [Property("堆叠家具高度偏移")] public double pileUpOffsetZ;

    [Property("生物位置")] public List<HomeCreaturePosVO> creaturePosList = [];
    [Property("动画列表")] public List<HomeFurnitureAnimationInfo> animationList = [];
}

/// <summary>What characters look for in furniture.</summary>
public class FurnitureTagFVO
{
    [Reference<TagFactory>("标签")] public FactoryOrder id = new();
    [Property("权重")] public int weight = 10;
}
