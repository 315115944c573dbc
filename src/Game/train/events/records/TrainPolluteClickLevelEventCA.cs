/// <summary>A hush pool beside the road.</summary>
public class TrainPolluteClickLevelEventCA : TrainClickLevelEventCA;
