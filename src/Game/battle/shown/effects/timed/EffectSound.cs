/// <summary>Starts a sound, which continues independently.</summary>
public class EffectSound(EffectSoundCA ca) : EffectBase(ca)
{
    private static SoundManager Sounds => Partner.Manager<SoundManager>();

    public new EffectSoundCA ca => (EffectSoundCA)base.ca;

    public override void ExcutePrivate()
    {
        if (Sounds.CreateSound(ca.soundId.id, "") is { } sound)
        {
            if (_owner is not null)
                sound.SetOwner(_owner);
            sound.Play();
        }
        OnEnd();
    }
}

/// <summary>The record of a sound effect.</summary>
public class EffectSoundCA : EffectCA
{
    [Reference<SoundFactory>("音效")] public FactoryOrder soundId = new();
}
