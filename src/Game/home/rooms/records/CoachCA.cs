using tarn.home;

/// <summary>A kind of coach: how large it is inside, and what it comes with.</summary>
public class CoachCA : CABase
{
    public FactoryOrder coachType = new();
    public FactoryOrder defaultSkin = new();

    /// <summary>Cells along the coach, away from the wall and up the wall.</summary>
    public int CoachX = 48, CoachZ = 12, CoachY = 8;

    /// <summary>How many cells further out than the last ones the doors stand.</summary>
    public double doorOffsetX;
    public FactoryOrder doorLeftFurniture = new();
    public FactoryOrder doorRightFurniture = new();
    public FactoryOrder defaultFloor = new();
    public FactoryOrder defaultWallPaper = new();
    public List<BayInfo> bayInfos = [];
}
