/// <summary>Notes that a skill was used, for those that follow on others.</summary>
public class BuffAddChain(BuffAddChainCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (action is not null && owner is not null && snapshot!.skillId > 0)
            Partner.Manager<BattleControlManager>().AddChainPoint(
                Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>(snapshot.skillId), snapshot.skillLv, action.ca.id, owner);
        return 0;
    }
}
