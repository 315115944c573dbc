/// <summary>Asks what its holder is doing.</summary>
public class BuffJudgeCurrentAction(BuffJudgeCurrentActionCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCurrentActionCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) => holder is Unit { currentAction: { } action } && action.ca.id == ca.actionId.id;
}
