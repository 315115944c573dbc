/// <summary>A skill. Battles only use its record.</summary>
public class SkillBase(SkillBaseCA ca) : Product(ca)
{
    public new SkillBaseCA ca => (SkillBaseCA)base.ca;
}

/// <summary>The record of a skill.</summary>
public class SkillBaseCA : CABase
{
    [Translated("名称")] public string name = "";
    [Picture("技能图标素材", "96|96")] public string iconPath = "";

    [Heading("技能描述")]
    [Obsolete, Property("显示用属性", Columns = "tagId#num")] public List<SkillAttributeDetailFVO> attriDetialList = [];

    /// <summary>The description; each "#r" is replaced by a parameter.</summary>
    [Heading("注意：参数替换符 #r")]
    [WithoutField("替换前描述|(在这里做修改!!)", "tempdescription", Enum_System.PropertyType.Text)]
    [TranslatedText("(勿改)正式预览")] public string description = "";

    [Heading("技能升级描述")]
    [TranslatedText("技能升级描述")] public string levelUpDescription = "";

    /// <summary>The description for one level; each "#r" is replaced by a parameter.</summary>
    [Heading("技能详细数值描述")]
    [WithoutField("替换前详细描述|带数值百分比", "tempdetailDescription", Enum_System.PropertyType.Text)]
    [TranslatedText("(勿改)详细描述|带数值百分比")] public string detailDescription = "";

    [Summary(typeof(SkillFactory), nameof(SkillFactory.ShowParamDetail))]
    [Property("参数配置")] public List<SkillBaseFVO> desParamList = [];

    /// <summary>One row for each level, starting with the first.</summary>
    [Summary(typeof(SkillFactory), nameof(SkillFactory.ShowDetail))]
    [Property("技能系数列表")] public List<SkillParamFVO> skillParamList = [];

    /// <summary>One row for each level, starting with the first.</summary>
    [Heading("角色属性|索引=技能等级-1", "attLine")]
    [Summary(typeof(SkillFactory), nameof(SkillFactory.ShowParamDetail))]
    [Property("修改角色属性")] public List<SkillUnitAttributeFVO> attributeList = [];

    /// <summary>The tag that the skill gives to cards.</summary>
    [Heading("卡牌显示Tag")]
    [Reference<TagFactory>("显示用标签")] public FactoryOrder tagId = new();

    [References<TagFactory>("筛选标签列表|只显示在匹配的卡牌列表上", "标签", Columns = "tagId")] public List<CardTagFVO> tagFilterList = [];
    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagFilterType = nameof(Enum_Buff.CheckTagType.And);
    [RegisteredByScripts] public List<SkillParamFVO> skillParamLvupList = [];
}

/// <summary>A parameter that a skill's text shows.</summary>
public class SkillBaseFVO
{
    [Property("参数")] public string param = "";
    [Property("百分比")] public bool isPercent;
}

/// <summary>The parameters of a skill at one level.</summary>
public class SkillParamFVO
{
    /// <summary>The names of all parameters, in the order in which they are copied.</summary>
    public static readonly string[] Tags = ["T", "L", "A", "B", "C", "D", "E", "F", "G", "H", "I", "J"];

    [Property("T,用于时间")] public long skillRateT_SN;
    [Property("L,用于层级")] public long skillRateL_SN;
    [Property("系数A>0生效")] public long skillRateA_SN;
    [Property("系数B>0生效")] public long skillRateB_SN;
    [Property("系数C>0生效")] public long skillRateC_SN;
    [Property("系数D>0生效")] public long skillRateD_SN;
    [Property("系数E>0生效")] public long skillRateE_SN;
    [Property("系数F>0生效")] public long skillRateF_SN;
    [Property("系数G>0生效")] public long skillRateG_SN;
    [Property("系数H>0生效")] public long skillRateH_SN;
    [Property("系数I>0生效")] public long skillRateI_SN;
    [Property("系数J>0生效")] public long skillRateJ_SN;

    public long this[string tag] => tag switch
    {
        "A" => skillRateA_SN,
        "B" => skillRateB_SN,
        "C" => skillRateC_SN,
        "D" => skillRateD_SN,
        "E" => skillRateE_SN,
        "F" => skillRateF_SN,
        "G" => skillRateG_SN,
        "H" => skillRateH_SN,
        "I" => skillRateI_SN,
        "J" => skillRateJ_SN,
        "T" => skillRateT_SN,
        "L" => skillRateL_SN,
        _ => 0,
    };
}

/// <summary>The attributes that a skill changes at one level.</summary>
public class SkillUnitAttributeFVO
{
    [Choice<Enum_Unit.AttributeType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Unit.AttributeNumType>("值类型|只有攻防血有百分比，其他都选择值")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值")] public long value_SN;
    [Choice<Enum_Unit.AttributeType>("属性类型2")] public string attributeType2 = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Unit.AttributeNumType>("值类型2|只有攻防血有百分比，其他都选择值")] public string numberType2 = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值2")] public long value2_SN;
    [Choice<Enum_Unit.AttributeType>("属性类型3")] public string attributeType3 = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Unit.AttributeNumType>("值类型3|只有攻防血有百分比，其他都选择值")] public string numberType3 = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值3")] public long value3_SN;
}

/// <summary>An attribute that is shown beside a skill or a talent.</summary>
public class SkillAttributeDetailFVO
{
    [Obsolete, Reference<TagFactory>("描述", "技能属性")] public FactoryOrder tagId = new();
    [Property("数值")] public double num;
}

/// <summary>A buff of a skill.</summary>
public class SkillBuffListFVO
{
    public int buffID;
}

/// <summary>A level of a skill's owner.</summary>
public class SkillUnitLevelFVO
{
    public int level;
}
