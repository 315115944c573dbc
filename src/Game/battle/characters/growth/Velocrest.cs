/// <summary>The potential of a character.</summary>
public class Velocrest(VelocrestCA ca) : Product(ca)
{
    public new VelocrestCA ca => (VelocrestCA)base.ca;
}

/// <summary>The record of a potential: its levels and what they bring.</summary>
public class VelocrestCA : CABase
{
    public int maxLevel;
    public FactoryOrder growthId = new();
    public List<VelocrestSkillFVO> skillList = [];
    public List<ExpConfigFVO> expList = [];
}

/// <summary>A skill that comes with a potential.</summary>
public class VelocrestSkillFVO
{
    public FactoryOrder skillId = new();
}

/// <summary>A change of an attribute.</summary>
public class VelocrestAttributeFVO
{
    public string attributeType = "";
    public string numType = "";
    public long num_SN;
}
