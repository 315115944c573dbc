/// <summary>Names a stretch of the road.</summary>
public class TrainRoadMsgFVO
{
    public FactoryOrder id = new();
}
