namespace Plume;

/// <summary>The states of the train beside the player's.</summary>
public enum DisplayTrainState : sbyte
{
    None,
    Stopping,
    Stop,
    Running,
    AddSpeed,
    Waiting,
}

/// <summary>The states of the ram.</summary>
public enum StrikeState : sbyte
{
    None,
    Ready,
    Start,
    Finish,
    Fail,
    Trigger,
    NoUse,
    NoHave,
}

/// <summary>The states of the train behind the player's.</summary>
public enum TrailerTrainState : sbyte
{
    None,
    Stopping,
    Stop,
    Running,
    AddSpeed,
    Waiting,
}

/// <summary>The states of the player's train.</summary>
public enum TrainState : sbyte
{
    None,
    Stop,
    Running,
    Arrive,
    Event,
    AddSpeed,
    ReduceSpeed,
    Astern,
    Rush,
    Stopping,
    Arriving,
    Eventing,
    EventFinish,
    Back,
    Backing,
}

/// <summary>The animation of something beside the road.</summary>
public enum TrainEventState
{
    None,
    Stand,
    Play,
}

/// <summary>A state of something beside the road.</summary>
public abstract class TrainEventBase<T>(T owner) : FsmState
{
    public T Owner { get; } = owner;
}
