/// <summary>An awakening of a character. Screens read its record.</summary>
public class Awake(AwakeCA ca) : Product(ca)
{
    public new AwakeCA ca => (AwakeCA)base.ca;
}

/// <summary>The record of an awakening: what it needs and what it opens.</summary>
public class AwakeCA : CABase
{
    public int portraitLevel;
    public int levelMax;
    public int equipmentSlotIndex;
    public int cardIndex;
    public List<AwakeMaterialFVO> materialList = [];
    public int level;
    public string desc = "";
    public List<TalentSkillChangeFVO> skillChangeList = [];
    public List<TalentParamChangeFVO> skillParamOffsetList = [];
}

/// <summary>What an awakening uses up.</summary>
public class AwakeMaterialFVO
{
    public FactoryOrder itemId = new();
    public int num;
}

/// <summary>A level that an awakening needs.</summary>
public class AwakeRoleLevelFVO
{
    public int level;
}

/// <summary>A change of a skill's parameter.</summary>
public class TalentParamChangeFVO
{
    public FactoryOrder skillId = new();
    public string tag = "";
    public long value_SN;
}

/// <summary>A skill of a card, and the one that replaces it.</summary>
public class TalentSkillChangeFVO
{
    public FactoryOrder oldSkillId = new();
    public FactoryOrder newSkillId = new();
}
