/// <summary>Something to be had on the way.</summary>
public class TrainRewardEventCA : TrainBaseEventCA;
