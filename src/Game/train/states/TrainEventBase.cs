namespace Plume;

/// <summary>A state of something beside the road.</summary>
public abstract class TrainEventBase<T>(T owner) : FsmState
{
    public T Owner { get; } = owner;
}
