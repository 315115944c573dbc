/// <summary>Somebody who robs trains.</summary>
public class TrainRobEventCA : TrainBaseEventCA;
