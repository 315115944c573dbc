/// <summary>A condition as a buff. A buff tree continues with its first branch if the condition is met, otherwise with its second.</summary>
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

    /// <summary>The side of a holder, or null.</summary>
    protected static TeamData? TeamOf(IBuffSystem holder) => Partner.Manager<BattleControlManager>().GetTeamData(holder.GetTeamNO());
}
