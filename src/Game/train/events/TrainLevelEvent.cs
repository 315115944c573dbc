/// <summary>Foes on the rails.</summary>
public class TrainLevelEvent(TrainLevelEventCA ca) : TrainBaseEvent(ca)
{
    public new TrainLevelEventCA ca => (TrainLevelEventCA)base.ca;
}
