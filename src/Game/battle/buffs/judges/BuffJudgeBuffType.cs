/// <summary>Asks whether its holder has a buff of a group.</summary>
public class BuffJudgeBuffType(BuffJudgeBuffTypeCA ca) : BuffJudge(ca)
{
    public new BuffJudgeBuffTypeCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) => holder is Unit unit && unit.buffSystem.GetBuffByBuffType(ca.buffTypeFO.id) is not null;
}
