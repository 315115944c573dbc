/// <summary>Asks how many cards of a kind its holder's side has.</summary>
public class BuffJudgeCardNum(BuffJudgeCardNumCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardNumCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) =>
        TeamOf(holder) is { } team && Comparison.Holds(ca.judgeType, ca.CountCards(team.cardSystem), ca.cardNum);
}
