/// <summary>A breakthrough of a character. Battles only use its record.</summary>
public class Breakthrough(BreakthroughCA ca) : Product(ca)
{
    /// <summary>
    /// Casts the base class's record on each read instead of keeping a second reference. The
    /// constructor accepts only a BreakthroughCA, so the cast fits as long as the base holds what
    /// it was given.
    /// </summary>
    public new BreakthroughCA ca => (BreakthroughCA)base.ca;
}

/// <summary>The record of a breakthrough.</summary>
public class BreakthroughCA : CABase
{
    [Translated("名称")] public string name = "";
    [ForBattle(false), Picture("图标路径", "96|96")] public string path = "";
    [Obsolete, Property("显示用属性", Columns = "tagId#num")] public List<SkillAttributeDetailFVO> attriDetialList = [];
    [Property("属性列表", Columns = "attributeType#num_SN")] public List<BreakthroughAttributeFVO> attributeList = [];

    /// <summary>
    /// GrowthSchema.MaterialShowDetail writes the line for each row: a num of 3 gives "3X" and the
    /// item's name, and a row without an item id gives 未配置.
    /// </summary>
    [Summary(typeof(GrowthSchema), nameof(GrowthSchema.MaterialShowDetail))]
    [Property("消耗素材列表")] public List<BreakthroughMaterialFVO> materialList = [];

    [Property("技能列表", Columns = "skillId")] public List<BreakthroughSkillFVO> skillList = [];

    [WithoutField("描述|替换前", "tempdesc", Enum_System.PropertyType.TextT)]
    [TranslatedText("预览描述|正式版预览")] public string desc = "";

    [Heading("替换卡牌和属性")]
    [Property("替换卡牌列表", Columns = "oldSkillId#newSkillId")] public List<TalentSkillChangeFVO> skillChangeList = [];

    [Property("调整属性列表", Columns = "skillId#tag#value_SN")] public List<TalentParamChangeFVO> skillParamOffsetList = [];
}

/// <summary>A change of an attribute.</summary>
public class BreakthroughAttributeFVO
{
    [Choice<Enum_Unit.AttributeType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    /// <summary>
    /// Stores the enum member's name as text. Through nameof, a renamed member also changes this
    /// default, but records that were saved earlier keep the old text and need converting.
    /// </summary>
    [Choice<Enum_Unit.AttributeNumType>("值类型")] public string numType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值")] public long num_SN;
}

/// <summary>A material that a breakthrough consumes.</summary>
public class BreakthroughMaterialFVO
{
    [Reference<SourceMaterialFactory>("道具")] public FactoryOrder itemId = new();
    [Property("数量")] public int num = 1;
}

/// <summary>A skill that a breakthrough adds.</summary>
public class BreakthroughSkillFVO
{
    [Reference<SkillFactory>("技能", "被动技能")] public FactoryOrder skillId = new();
}
