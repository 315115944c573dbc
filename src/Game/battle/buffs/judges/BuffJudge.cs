/// <summary>A question as a buff. A tree of buffs goes on with its first branch when the answer is yes, and with its second when it is no.</summary>
public abstract class BuffJudge(BuffBaseCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var isMet = IsMet(target);
        OnEnd();
        return isMet ? 1 : 2;
    }

    protected abstract bool IsMet(IBuffSystem holder);

    /// <summary>The side of a holder, or none.</summary>
    protected static TeamData? TeamOf(IBuffSystem holder) => Partner.Manager<BattleControlManager>().GetTeamData(holder.GetTeamNO());
}
