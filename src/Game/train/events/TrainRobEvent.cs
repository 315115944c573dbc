/// <summary>Somebody who robs trains.</summary>
public class TrainRobEvent(TrainRobEventCA ca) : TrainBaseEvent(ca);
