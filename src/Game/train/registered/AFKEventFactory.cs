/// <summary>The records of: a f k event.</summary>
public class AFKEventFactory : FactoryBase;
