/// <summary>A place beside the road where a fight can be had.</summary>
public class TrainClickLevelEventCA : TrainBaseEventCA;
