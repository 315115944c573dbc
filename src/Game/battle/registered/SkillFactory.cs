/// <summary>The records of: skill.</summary>
public class SkillFactory : FactoryBase;
