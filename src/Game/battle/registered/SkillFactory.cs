/// <summary>The records of skills.</summary>
public class SkillFactory : FactoryBase;
