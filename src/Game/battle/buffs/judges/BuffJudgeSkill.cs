/// <summary>Asks whether it comes from a skill.</summary>
public class BuffJudgeSkill(BuffJudgeSkillCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder) => isSkill;
}
