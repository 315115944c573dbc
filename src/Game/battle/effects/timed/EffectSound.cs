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
