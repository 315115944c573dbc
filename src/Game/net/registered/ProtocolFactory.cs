/// <summary>The records of: protocol.</summary>
public class ProtocolFactory : FactoryBase;
