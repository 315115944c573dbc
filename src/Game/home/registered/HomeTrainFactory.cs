/// <summary>The records of trains.</summary>
public class HomeTrainFactory : FactoryBase;
