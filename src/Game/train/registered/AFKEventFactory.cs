/// <summary>The records of what happens while the player is away.</summary>
public class AFKEventFactory : FactoryBase;
