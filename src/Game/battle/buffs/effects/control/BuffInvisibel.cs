/// <summary>Enemies don't see its holder.</summary>
public class BuffInvisibel(BuffInvisibelCA ca) : BuffSustain(ca, "Invisible")
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
            unit.isInvisible = true;
        return 0;
    }

    // This one still counts among the holder's.
    public override void OnEnd()
    {
        base.OnEnd();
        if (target is Unit unit && unit.buffSystem.GetSpecialLink(effectType) is not { count: > 1 })
            unit.isInvisible = false;
    }
}
