/// <summary>A box beside the road.</summary>
public class TrainBoxEventCA : TrainBaseEventCA
{
    /// <summary>What it may look like.</summary>
    public List<BoxPathFVO> boxPathList = [];

    public List<BoxRewardFVO> boxRewardList = [];
}
