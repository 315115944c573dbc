/// <summary>The records of: adv skill card.</summary>
public class AdvSkillCardFactory : FactoryBase;
