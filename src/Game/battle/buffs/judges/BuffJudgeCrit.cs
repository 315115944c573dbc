/// <summary>Asks whether the action is a critical one.</summary>
public class BuffJudgeCrit(BuffJudgeCritCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder) => snapshot!.isCrit;
}
