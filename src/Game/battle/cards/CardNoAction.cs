/// <summary>A card whose owner needn't do anything: its buff comes at once, and its own record says for whom.</summary>
public class CardNoAction : Card
{
    public new CardNoActionCA ca = null!;

    public CardNoAction(CardNoActionCA ca) : base(ca) { }

    private protected override UnitActionCA? ActionCA => null;

    private protected override long Distance_SN => ca.distance_SN;

    private protected override string TargetType => ca.targetType;

    private protected override bool IsFiltered => ca.isUseTargetFilter;

    public override void Init()
    {
        base.Init();
        ca = (CardNoActionCA)base.ca;
    }

    public override void CountAttackArea() => CountAttackArea(ca.radius_SN, ca.distance_SN);

    private protected override void Filter(List<Unit> candidates, long x_SN) => _unitManager.GetTargetList(
        candidates, TargetList, ca.targetCount, ca.condition, ca.attributeType, ca.numberType, ca.number_SN, ca.targetTagList,
        ca.buffFO.id, ca.buffJudgeType, ca.buffLevel, ca.buffTypeFO.id, ca.filterStance, ca.filterPosition, x_SN, owner, ca.isAimSelf, false, ca.tagType);
}
