/// <summary>Adds levels to a buff that its holder has.</summary>
public class BuffAddBuffLevel(BuffAddDotLevelCA ca) : BuffBase(ca)
{
    public new BuffAddDotLevelCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            foreach (var buff in new BuffWalk(unit.buffSystem.GetBuffLink(), isLiveOnly: true))
                if (buff.ca.id == ca.buffId)
                {
                    buff.AddLevel(ca.level);
                    break;
                }
        OnEnd();
        return 0;
    }
}
