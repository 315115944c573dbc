/// <summary>A card whose owner needn't do anything: its buff comes at once, and its own record says for whom.</summary>
public class CardNoAction(CardNoActionCA ca) : Card(ca)
{
    public new CardNoActionCA ca => (CardNoActionCA)base.ca;

    private protected override UnitActionCA? ActionCA => null;

    private protected override long Distance_SN => ca.distance_SN;

    private protected override string TargetType => ca.targetType;

    private protected override bool IsFiltered => ca.isUseTargetFilter;

    public override void CountAttackArea() => CountAttackArea(ca.radius_SN, ca.distance_SN);

    private protected override void Filter(List<Unit> candidates, long x_SN) => _unitManager.GetTargetList(
        candidates, TargetList, ca.targetCount, ca.condition, ca.attributeType, ca.numberType, ca.number_SN, ca.targetTagList,
        ca.buffFO.id, ca.buffJudgeType, ca.buffLevel, ca.buffTypeFO.id, ca.filterStance, ca.filterPosition, x_SN, owner, ca.isAimSelf, false, ca.tagType);
}

/// <summary>The record of a card whose owner needn't do anything: its buff comes at once.</summary>
public class CardNoActionCA : CardCA
{
    public long distance_SN;
    public long radius_SN;
    public bool isUseTargetFilter;
    public string targetType = "";
    public List<UnitTagFVO> targetTagList = [];
    public string tagType = "";
    public long halfHeight_SN = 100000;
    public long halfWidth_SN;
    public string attributeType = "";
    public string condition = "";
    public string numberType = "";
    public long number_SN;
    public FactoryOrder buffFO = new();
    public string buffJudgeType = "";
    public int buffLevel;
    public FactoryOrder buffTypeFO = new();
    public string filterStance = "";
    public string filterPosition = "";
    public bool isAimSelf;
    public int targetCount;
}
