/// <summary>A talent of a character. Battles read its record.</summary>
public class Talent(TalentCA ca) : Product(ca)
{
    public new TalentCA ca => (TalentCA)base.ca;
}

/// <summary>The record of a talent.</summary>
public class TalentCA : CABase
{
    public string path = "";
    public List<TalentAttributeFVO> attributeList = [];
    public string desc = "";
    public List<TalentSkillFVO> skillList = [];
    public int awakeLv;
    public List<SkillAttributeDetailFVO> attriDetialList = [];
    public List<TalentSkillChangeFVO> skillChangeList = [];
    public List<TalentParamChangeFVO> skillParamOffsetList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in skillList)
            handler.AddId(row.skillId);
    }
}

/// <summary>A change of an attribute.</summary>
public class TalentAttributeFVO
{
    public string attributeType = "";
    public string numType = "";
    public long num_SN;
}

/// <summary>A skill that comes with it.</summary>
public class TalentSkillFVO
{
    public FactoryOrder skillId = new();
}
