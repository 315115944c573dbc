/// <summary>The records of: talent.</summary>
public class TalentFactory : FactoryBase;
