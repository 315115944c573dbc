/// <summary>A pin at which the train stops.</summary>
public class TrainNeedleEvent(TrainNeedleEventCA ca) : TrainBaseEvent(ca)
{
    public new TrainNeedleEventCA ca => (TrainNeedleEventCA)base.ca;
}
