/// <summary>The records of: skill list.</summary>
public class SkillListFactory : FactoryBase;
