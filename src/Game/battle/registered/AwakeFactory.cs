/// <summary>The records of: awake.</summary>
public class AwakeFactory : FactoryBase;
