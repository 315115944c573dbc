/// <summary>Asks how a number of its owner compares with one of its holder.</summary>
public class BuffJudgeAttributeSelfAndTarget(BuffJudgeAttributeSelfAndTargetCA ca) : BuffJudge(ca)
{
    public new BuffJudgeAttributeSelfAndTargetCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) => holder is Unit unit && owner is not null
        && Comparison.Holds(ca.judgeType, owner.property.GetValueSN(ca.ownerAttributeType), unit.property.GetValueSN(ca.targetAttributeType));
}
