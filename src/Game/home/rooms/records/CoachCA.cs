using tarn.home;

/// <summary>A kind of coach: how large it is inside, and what it comes with.</summary>
public class CoachCA : CABase
{
    [Reference<TagFactory>("车厢类型")] public FactoryOrder coachType = new();
    [Obsolete, Reference<HomeCoachSkinFactory>("默认皮肤")] public FactoryOrder defaultSkin = new();

    /// <summary>Cells along the coach, away from the wall and up the wall.</summary>
    [Heading("车厢尺寸（格）")]
    [Property("车厢X")] public int CoachX = 48;

    [Property("车厢Z")] public int CoachZ = 12;
    [Property("车厢Y")] public int CoachY = 8;

    /// <summary>How many cells outside of the last ones the doors are.</summary>
    [Property("门家具偏移X")] public double doorOffsetX;

    [Reference<HomeFurnitureFactory>("车厢左门家具")] public FactoryOrder doorLeftFurniture = new();
    [Reference<HomeFurnitureFactory>("车厢右门家具")] public FactoryOrder doorRightFurniture = new();
    [Reference<HomeFurnitureFactory>("默认地板")] public FactoryOrder defaultFloor = new();
    [Reference<HomeFurnitureFactory>("默认墙壁")] public FactoryOrder defaultWallPaper = new();
    [Unexported, Property("隔间信息")] public List<BayInfo> bayInfos = [];
}
