/// <summary>The records of skill cards of the arena.</summary>
public class AdvSkillCardFactory : FactoryBase;
