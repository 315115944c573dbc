/// <summary>The records of experience to pick up in the arena.</summary>
public class ExpItemFactory : FactoryBase;
