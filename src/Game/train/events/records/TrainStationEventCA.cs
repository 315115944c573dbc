/// <summary>A town on the way.</summary>
public class TrainStationEventCA : TrainBaseEventCA
{
    public FactoryOrder stationId = new();
}
