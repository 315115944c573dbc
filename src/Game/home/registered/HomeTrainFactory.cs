/// <summary>The records of: home train.</summary>
public class HomeTrainFactory : FactoryBase;
