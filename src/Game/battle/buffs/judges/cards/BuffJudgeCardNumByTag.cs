/// <summary>Asks how many cards of a kind its holder's side has; a word that says nothing asks for more.</summary>
public class BuffJudgeCardNumByTag(BuffJudgeCardNumByTagCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardNumByTagCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) =>
        TeamOf(holder) is { } team && Comparison.HoldsOrGreater(ca.judgeType, ca.CountCards(team.cardSystem), ca.cardNum);
}
