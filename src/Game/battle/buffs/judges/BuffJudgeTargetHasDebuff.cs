/// <summary>Asks whether its holder has a bad buff that can be dispelled.</summary>
public class BuffJudgeTargetHasDebuff(BuffJudgeTargetHasDebuffCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder)
    {
        foreach (var buff in new BuffWalk(holder.buffSystem.GetBuffLink(), isLiveOnly: false))
            if (buff.ca.baseEffect == nameof(Enum_Buff.BaseEffect.NegativeEffect))
                return true;
        return false;
    }
}
