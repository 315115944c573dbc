/// <summary>Asks for the tags of the card that the action aims at.</summary>
public class BuffJudgeCardTag(BuffJudgeCardTagCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardTagCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) =>
        snapshot!.targetCard is { } card && CompareTool.CardTagCompare(card, ca.judgeTagList, ca.judgeType, false);
}
