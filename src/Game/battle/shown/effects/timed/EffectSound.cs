/// <summary>Starts a sound, which then plays on by itself.</summary>
public class EffectSound(EffectSoundCA ca) : EffectBase(ca)
{
    private SoundManager _soundManager = null!;

    public new EffectSoundCA ca => (EffectSoundCA)base.ca;

    public override void Init()
    {
        base.Init();
        _soundManager = Partner.Manager<SoundManager>();
    }

    public override void ExcutePrivate()
    {
        if (_soundManager.CreateSound(ca.soundId.id, "") is { } sound)
        {
            if (_owner is not null)
                sound.SetOwner(_owner);
            sound.Play();
        }
        OnEnd();
    }
}

/// <summary>The record of a sound among effects.</summary>
public class EffectSoundCA : EffectCA
{
    [Reference<SoundFactory>("音效")] public FactoryOrder soundId = new();
}
