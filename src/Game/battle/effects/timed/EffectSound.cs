/// <summary>Lets a sound be heard, which then plays on by itself.</summary>
public class EffectSound : EffectBase
{
    public new EffectSoundCA ca = null!;

    private SoundManager soundManager = null!;

    public EffectSound(EffectSoundCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (EffectSoundCA)base.ca;
        soundManager = Partner.Manager<SoundManager>();
    }

    public override void ExcutePrivate()
    {
        if (soundManager.CreateSound(ca.soundId.id, "") is { } sound)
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
    public FactoryOrder soundId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(soundId);
    }
}
