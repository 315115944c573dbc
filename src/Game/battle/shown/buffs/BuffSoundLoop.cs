/// <summary>Repeats a sound as long as the buff lasts.</summary>
public class BuffSoundLoop(BuffSoundLoopCA ca) : BuffSustain(ca)
{
    private Held<Sound> _sound;

    public new BuffSoundLoopCA ca => (BuffSoundLoopCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        _sound = new(ca.soundId.id > 0 ? Partner.ManagerOrNone<SoundManager>()?.CreateSound(ca.soundId.id, "") : null);
        _sound.Product?.Play();
        _sound.Product?.SetIsLoop(true);
        return 0;
    }

    public override void OnEnd()
    {
        base.OnEnd();
        if (_sound.Product is not { } sound)
            return;
        _sound = default;
        sound.SetIsLoop(false);
        sound.delayDuration = (float)ca.duration;
        if (ca.isStop)
            sound.Stop();
    }
}

/// <summary>The record of a repeated sound, and how it ends.</summary>
public class BuffSoundLoopCA : BuffSustainCA
{
    [Reference<SoundFactory>("音效")] public FactoryOrder soundId = new();

    /// <summary>Fades out when the buff ends; otherwise the sound plays to its end.</summary>
    [Property("结束时停止")] public bool isStop = true;

    [Property("淡出秒数")] public double duration;
}
