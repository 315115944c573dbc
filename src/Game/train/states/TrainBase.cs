namespace Plume;

/// <summary>A state of a train, which plays its sound until it ends.</summary>
public abstract class TrainBase<T>(T owner) : FsmState where T : TrainBaseCtrl
{
    private const string Once = "soundStop";

    private Sound? _sound;

    public T Owner { get; } = owner;

    /// <summary>The property of the train's record that names the sound; empty for none.</summary>
    public virtual string SoundName => "";

    public virtual bool IsPlayMusic { get; set; } = true;

    protected InternalTrainManager Journey => Owner.Owner;

    public override void OnEnter()
    {
        if (SoundName != "" && IsPlayMusic)
            PlaySound();
    }

    public override void OnLeave()
    {
        _sound?.Stop();
        _sound = null;
    }

    // A missing sound must not prevent the state.
    private void PlaySound()
    {
        var id = 0;
        try
        {
            if (Journey.TrainCA?.GetValue(SoundName) is not FactoryOrder { id: > 0 } order)
                return;
            id = order.id;
            _sound = Partner.Manager<SoundManager>().CreateSound(id, "");
            _sound?.SetIsLoop(SoundName != Once);
            _sound?.Play();
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"TrainConfig{SoundName}有问题， SoundFactory里面{id}配置有问题，检查一下...");
        }
    }
}
