/// <summary>The records of logic that records describe.</summary>
public class LogicFactory : FactoryBase;
