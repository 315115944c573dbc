/// <summary>A list of skills to choose from.</summary>
public class SkillList(SkillListCA ca) : Product(ca)
{
    public new SkillListCA ca => (SkillListCA)base.ca;
}

/// <summary>The record of a list of skills to choose from.</summary>
public class SkillListCA : CABase
{
    public List<SkillListFVO> skillList = [];
}

/// <summary>A skill, and how likely it is chosen.</summary>
public class SkillListFVO
{
    public FactoryOrder id = new();
    public int weight;
}
