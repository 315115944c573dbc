/// <summary>A breakthrough of a character. Battles read its record.</summary>
public class Breakthrough(BreakthroughCA ca) : Product(ca)
{
    public new BreakthroughCA ca => (BreakthroughCA)base.ca;
}

/// <summary>The record of a breakthrough.</summary>
public class BreakthroughCA : CABase
{
    public string name = "";
    public string path = "";
    public List<BreakthroughAttributeFVO> attributeList = [];
    public List<BreakthroughMaterialFVO> materialList = [];
    public List<BreakthroughSkillFVO> skillList = [];
    public string desc = "";
    public List<SkillAttributeDetailFVO> attriDetialList = [];
    public List<TalentSkillChangeFVO> skillChangeList = [];
    public List<TalentParamChangeFVO> skillParamOffsetList = [];
}

/// <summary>A change of an attribute.</summary>
public class BreakthroughAttributeFVO
{
    public string attributeType = "";
    public string numType = "";
    public long num_SN;
}

/// <summary>What a breakthrough uses up.</summary>
public class BreakthroughMaterialFVO
{
    public FactoryOrder itemId = new();
    public int num;
}

/// <summary>A skill that comes with it.</summary>
public class BreakthroughSkillFVO
{
    public FactoryOrder skillId = new();
}
