/// <summary>Lets something be heard as long as it lasts.</summary>
public class BuffSoundLoop(BuffSoundLoopCA ca) : BuffSustain(ca)
{
    public new BuffSoundLoopCA ca = ca;

    private Sound? _sound;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        _sound = ca.soundId.id > 0 ? Partner.ManagerOrNone<SoundManager>()?.CreateSound(ca.soundId.id, "") : null;
        _sound?.Play();
        _sound?.SetIsLoop(true);
        return 0;
    }

    public override void OnEnd()
    {
        base.OnEnd();
        if (_sound is not { } sound)
            return;
        _sound = null;
        sound.SetIsLoop(false);
        sound.delayDuration = (float)ca.duration;
        if (ca.isStop)
            sound.Stop();
    }
}
