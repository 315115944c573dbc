namespace Engine;

/// <summary>Keys bound to one property of one object.</summary>
internal abstract class AnimationTrack
{
    public abstract void Apply(float time);
}

/// <inheritdoc/>
internal sealed class AnimationTrack<T>(Living owner, Keys<T> keys, Action<T> set) : AnimationTrack
{
    public override void Apply(float time)
    {
        if (Alive(owner))
            set(keys.At(time));
    }
}
