namespace tarn.home;

/// <summary>How a piece of furniture looks, and where people stand when they use it.</summary>
public class HomeFurnitureSkinCA : CABase
{
    public int userMin;
    public List<HomeFurnitureResFVO> resList = [];
    public List<HomeFurnitureOpPosVO> opPosList = [];
    public List<HomeFurnitureOpPosVO> trainManOpPosList = [];
    public List<HomeFurnitureOpPosVO> queueLinePos = [];
    public List<HomeFurnitureOpPosVO> nextQueueLinePos = [];
    public List<FurnitureTagFVO> tagList = [];

    /// <summary>What it stands on; hidden while it stands on another piece.</summary>
    public List<HomeFurnitureResFVO> baseResList = [];
    public double furHeight;
    public double furBaseHeight;

    /// <summary>How much higher than its top the next piece stands.</summary>
    public double pileUpOffsetZ;
    public List<HomeCreaturePosVO> creaturePosList = [];
    public List<FurnitureHole> furnitureHoleList = [];
    public List<HomeFurnitureAnimationInfo> animationList = [];
}

/// <summary>What people look for in furniture.</summary>
public class FurnitureTagFVO
{
    public FactoryOrder id = new();
    public int weight;
}
