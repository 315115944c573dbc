/// <summary>The records of events of the arena.</summary>
public class AdvEventFactory : FactoryBase;
