/// <summary>Asks for the kind of the hit.</summary>
public class BuffJudgeDamageType(BuffJudgeDamageTypeCA ca) : BuffJudge(ca)
{
    public new BuffJudgeDamageTypeCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) => snapshot!.damageType == ca.damageType;
}
