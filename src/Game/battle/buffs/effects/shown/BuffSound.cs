/// <summary>Lets something be heard.</summary>
public class BuffSound(BuffSoundCA ca) : BuffBase(ca)
{
    public new BuffSoundCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        PlaySound(ca.soundId.id);
        return 0;
    }
}
