/// <summary>The records of: buff type.</summary>
public class BuffTypeFactory : FactoryBase;
