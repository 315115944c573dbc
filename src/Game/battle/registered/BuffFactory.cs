/// <summary>The records of: buff.</summary>
public class BuffFactory : FactoryBase;
