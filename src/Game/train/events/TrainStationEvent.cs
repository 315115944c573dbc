/// <summary>A town that the train comes to.</summary>
public class TrainStationEvent(TrainStationEventCA ca) : TrainBaseEvent(ca)
{
    public new TrainStationEventCA ca => (TrainStationEventCA)base.ca;
}
