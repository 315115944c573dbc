/// <summary>A piece of landscape that passes by as a whole.</summary>
public class HomeTrainSceneCA : CABase
{
    /// <summary>How much is free before it, at least and at most.</summary>
    public double space;
    public double spaceMax;
    public int min;
    public List<HomeTrainSceneFVO> parts = [];
}
