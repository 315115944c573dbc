/// <summary>Asks for a tag: whether a unit has it, or how often the action has noted it.</summary>
public class BuffJudgeTag(BuffJudgeTagCA ca) : BuffJudge(ca)
{
    public new BuffJudgeTagCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) => Comparison.Holds(ca.judgeType, CountTags(holder), ca.judgeTagNum);

    private int CountTags(IBuffSystem holder)
    {
        if (holder is not Unit unit)
            return ca.judgeTagId.GetCA<TagCA>() is { } tag ? SafeMath.SafeNumberToInt(snapshot!.GetValueSN(tag.tagName, false)) : 0;
        foreach (var row in unit.ca.tagList)
            if (row.tagId.id == ca.judgeTagId.id)
                return 1;
        return 0;
    }
}
