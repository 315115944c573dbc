/// <summary>A card whose owner needn't do anything: its buff comes at once, and its own record says for whom.</summary>
public class CardNoAction(CardNoActionCA ca) : Card(ca)
{
    public new CardNoActionCA ca => (CardNoActionCA)base.ca;

    private protected override UnitActionCA? ActionCA => null;

    private protected override long Distance_SN => ca.distance_SN;

    private protected override string TargetType => ca.targetType;

    private protected override bool IsFiltered => ca.isUseTargetFilter;

    public override void CountAttackArea() => CountAttackArea(ca.radius_SN, ca.distance_SN);

    private protected override void Filter(List<Unit> candidates, long x_SN) => _unitManager.Choose(ca.Search, candidates, TargetList, x_SN, owner, false);
}

/// <summary>The record of a card whose owner needn't do anything: its buff comes at once.</summary>
public class CardNoActionCA : CardCA
{
    public long distance_SN = 20000;
    public long radius_SN;
    public bool isUseTargetFilter;
    public string targetType = nameof(Enum_Unit.TargetType.Ally);
    public List<UnitTagFVO> targetTagList = [];
    public string tagType = nameof(Enum_Buff.CheckTagType.And);
    public long halfHeight_SN = 100000;
    public long halfWidth_SN;
    public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    public string condition = nameof(Enum_Buff.Condition.Max);
    public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    public long number_SN;
    public FactoryOrder buffFO = new();
    public string buffJudgeType = nameof(Enum_Buff.JudgeType.Greater);
    public int buffLevel;
    public FactoryOrder buffTypeFO = new();
    public string filterStance = nameof(Enum_Unit.Stance.DeafaultStance);
    public string filterPosition = nameof(Enum_Unit.Position.DefaultPos);
    public bool isAimSelf;
    public int targetCount;

    internal UnitSearch Search => new(
        targetType, targetTagList, attributeType, condition, numberType, number_SN, targetCount, buffTypeFO.id, buffFO.id, buffJudgeType, buffLevel, filterStance, filterPosition, isAimSelf, tagType);
}
