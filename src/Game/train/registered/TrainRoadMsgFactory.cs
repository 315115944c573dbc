/// <summary>The records of messages on the road.</summary>
public class TrainRoadMsgFactory : FactoryBase;
