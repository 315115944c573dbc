/// <summary>A card without an action of its owner: its buff starts immediately, and the card's own record selects the targets.</summary>
public class CardNoAction(CardNoActionCA ca) : Card(ca)
{
    public new CardNoActionCA ca => (CardNoActionCA)base.ca;

    private protected override UnitActionCA? ActionCA => null;

    private protected override long Distance_SN => ca.distance_SN;

    private protected override string TargetType => ca.targetType;

    private protected override bool IsFiltered => ca.isUseTargetFilter;

    public override void CountAttackArea() => SetAttackArea(ca.radius_SN, ca.distance_SN);

    private protected override void Filter(List<Unit> candidates, long x_SN) => Units.Choose(ca.Search, candidates, TargetList, x_SN, owner, false);
}

/// <summary>The record of a card without an action of its owner.</summary>
public class CardNoActionCA : CardCA
{
    [Heading("无动作卡", After = nameof(isNotDiscard))]
    [Property("攻击距离")] public long distance_SN = 20000;

    [Property("生效半径")] public long radius_SN;

    [Heading("目标筛选")]
    [Property("启用目标筛选")] public bool isUseTargetFilter;

    [Choice<Enum_Unit.TargetType>("目标类型")] public string targetType = nameof(Enum_Unit.TargetType.Ally);

    [Summary(typeof(CardFactory), nameof(CardFactory.ShowTargetTagDetail))]
    [References<TagFactory>("筛选标签", "目标标签")] public List<UnitTagFVO> targetTagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [RegisteredByScripts] public long halfHeight_SN = 100000;
    [Obsolete, Property("1/2宽度")] public long halfWidth_SN;
    [Choice<Enum_Unit.AttributeType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Buff.Condition>("条件")] public string condition = nameof(Enum_Buff.Condition.Max);
    [Choice<Enum_Unit.AttributeNumType>("数值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("数值")] public long number_SN;
    [Reference<BuffTypeFactory>("筛选目标buff类型|不填不启用Buff类型筛选，启用类型筛选Buff筛选失效")] public FactoryOrder buffTypeFO = new();
    [Reference<BuffFactory>("筛选目标buff|不填不启用Buff筛选")] public FactoryOrder buffFO = new();
    [Choice<Enum_Buff.JudgeType>("Buff筛选条件")] public string buffJudgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("Buff层数")] public int buffLevel;
    [Choice<Enum_Unit.Stance>("筛选站位")] public string filterStance = nameof(Enum_Unit.Stance.DeafaultStance);
    [Choice<Enum_Unit.Position>("筛选位置")] public string filterPosition = nameof(Enum_Unit.Position.DefaultPos);
    [Property("以自己为目标")] public bool isAimSelf;
    [Property("目标数量")] public int targetCount;

    internal override bool HasOneAction => false;

    internal UnitSearch Search => new(
        targetType, targetTagList, attributeType, condition, numberType, number_SN, targetCount,
        buffTypeFO.id, buffFO.id, buffJudgeType, buffLevel, filterStance, filterPosition, isAimSelf, tagType);
}
