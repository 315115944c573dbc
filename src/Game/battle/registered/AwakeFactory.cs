/// <summary>The records of awakenings.</summary>
public class AwakeFactory : FactoryBase;
