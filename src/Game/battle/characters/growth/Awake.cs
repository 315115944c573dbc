/// <summary>An awakening of a character. Screens only use its record.</summary>
public class Awake(AwakeCA ca) : Product(ca)
{
    public new AwakeCA ca => (AwakeCA)base.ca;
}

/// <summary>The record of an awakening: its requirements and rewards.</summary>
public class AwakeCA : CABase
{
    [Obsolete, Property("立绘等级")] public int portraitLevel;
    [Property("等级上限")] public int levelMax;
    [Property("解锁装备槽")] public int equipmentSlotIndex;
    [Obsolete, Property("解锁技能卡")] public int cardIndex;

    [Summary(typeof(GrowthSchema), nameof(GrowthSchema.MaterialShowDetail))]
    [Property("消耗素材列表")] public List<AwakeMaterialFVO> materialList = [];

    [Property("等级条件")] public int level;
    [Translated("描述")] public string desc = "";

    [Heading("替换卡牌和属性")]
    [Obsolete, Property("替换卡牌列表", Columns = "oldSkillId#newSkillId")] public List<TalentSkillChangeFVO> skillChangeList = [];

    [Obsolete, Property("调整属性列表", Columns = "skillId#tag#value_SN")] public List<TalentParamChangeFVO> skillParamOffsetList = [];
}

/// <summary>A material that an awakening consumes.</summary>
public class AwakeMaterialFVO
{
    [Reference("视图", "SourceMaterialFactory#ItemFactory")] public FactoryOrder itemId = new();
    [Property("数量")] public int num = 1;
}

/// <summary>A level that an awakening needs.</summary>
public class AwakeRoleLevelFVO
{
    public int level;
}

/// <summary>A change of a skill's parameter.</summary>
public class TalentParamChangeFVO
{
    [Reference<SkillFactory>("调整技能|-1所有技能")] public FactoryOrder skillId = new();
    [Property("标签")] public string tag = "";
    [Property("数值")] public long value_SN;
}

/// <summary>A skill of a card, and the one that replaces it.</summary>
public class TalentSkillChangeFVO
{
    [Reference<SkillFactory>("原技能卡牌")] public FactoryOrder oldSkillId = new();
    [Reference<SkillFactory>("新技能卡牌")] public FactoryOrder newSkillId = new();
}
