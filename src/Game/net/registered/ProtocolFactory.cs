/// <summary>The records of requests to the game server.</summary>
public class ProtocolFactory : FactoryBase;
