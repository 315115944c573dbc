namespace Plume;

/// <summary>A state of a train, which plays its sound until it ends.</summary>
public abstract class TrainBase<T>(T owner) : FsmState where T : TrainBaseCtrl
{
    private const string Once = "soundStop";

    // One that plays once may be over, and in use elsewhere.
    private Held<Sound> _sound;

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
        _sound.Product?.Stop();
        _sound = default;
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
            if (Partner.Manager<SoundManager>().CreateSound(id, "") is not { } sound)
                return;
            _sound = new(sound);
            sound.SetIsLoop(SoundName != Once);
            sound.Play();
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"TrainConfig{SoundName}有问题， SoundFactory里面{id}配置有问题，检查一下...");
        }
    }
}
