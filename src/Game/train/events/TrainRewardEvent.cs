/// <summary>Something to be had on the way.</summary>
public class TrainRewardEvent(TrainRewardEventCA ca) : TrainBaseEvent(ca);
