/// <summary>The records of: train road msg.</summary>
public class TrainRoadMsgFactory : FactoryBase;
