/// <summary>The records of lessons of a first battle.</summary>
public class GuildanceFactory : FactoryBase;
