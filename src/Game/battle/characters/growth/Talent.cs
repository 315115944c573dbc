/// <summary>A talent of a character. Battles only use its record.</summary>
public class Talent(TalentCA ca) : Product(ca)
{
    public new TalentCA ca => (TalentCA)base.ca;
}

/// <summary>The record of a talent.</summary>
public class TalentCA : CABase
{
    [ForBattle(false), Picture("天赋图标路径", "96|96")] public string path = "";
    [Obsolete, Property("显示用属性", Columns = "tagId#num")] public List<SkillAttributeDetailFVO> attriDetialList = [];
    /// <summary>
    /// The columns name attributeType and num_SN only; numType starts as Number in
    /// TalentAttributeFVO.
    /// </summary>
    [Property("属性列表", Columns = "attributeType#num_SN")] public List<TalentAttributeFVO> attributeList = [];

    /// <summary>
    /// No field here matches tempdesc: the attribute declares it for the editor as the text before
    /// replacement, while desc holds the final version.
    /// </summary>
    [WithoutField("天赋描述|替换前", "tempdesc", Enum_System.PropertyType.TextT)]
    [TranslatedText("预览天赋描述|正式版预览")] public string desc = "";

    [Property("天赋觉醒条件等级")] public int awakeLv;

    /// <summary>
    /// TalentFactory.SkillShowDetail is named through nameof, so renaming it is caught at compile
    /// time. It looks up the skill's name by the row's skillId and passes 未配置 as the fallback.
    /// </summary>
    [Summary(typeof(TalentFactory), nameof(TalentFactory.SkillShowDetail))]
    [Property("技能列表")] public List<TalentSkillFVO> skillList = [];

    [Heading("替换卡牌和属性")]
    [Property("替换卡牌列表", Columns = "oldSkillId#newSkillId")] public List<TalentSkillChangeFVO> skillChangeList = [];

    [Property("调整属性列表", Columns = "skillId#tag#value_SN")] public List<TalentParamChangeFVO> skillParamOffsetList = [];
}

/// <summary>A change of an attribute.</summary>
public class TalentAttributeFVO
{
    /// <summary>
    /// A new row starts as a plain number on maximum health with an amount of zero.
    /// </summary>
    [Choice<Enum_Unit.AttributeType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Unit.AttributeNumType>("值类型")] public string numType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值")] public long num_SN;
}

/// <summary>A skill that a talent adds.</summary>
public class TalentSkillFVO
{
    [Reference<SkillFactory>("技能id")] public FactoryOrder skillId = new();
}
