/// <summary>The records of talents.</summary>
public class TalentFactory : FactoryBase;
