/// <summary>The records of lists of skills.</summary>
public class SkillListFactory : FactoryBase;
