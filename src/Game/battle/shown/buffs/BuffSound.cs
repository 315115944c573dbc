/// <summary>Plays a sound.</summary>
public class BuffSound(BuffSoundCA ca) : BuffBase(ca)
{
    public new BuffSoundCA ca => (BuffSoundCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        PlaySound(ca.soundId.id);
        return 0;
    }
}

/// <summary>The record of a sound.</summary>
public class BuffSoundCA : BuffBaseCA
{
    [Reference<SoundFactory>("音效")] public FactoryOrder soundId = new();
}
