namespace Plume;

/// <summary>What the train beside the player's is doing.</summary>
public enum DisplayTrainState : sbyte
{
    None,
    Stopping,
    Stop,
    Running,
    AddSpeed,
    Waiting,
}

/// <summary>What the ram is doing.</summary>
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

/// <summary>What the train behind the player's is doing.</summary>
public enum TrailerTrainState : sbyte
{
    None,
    Stopping,
    Stop,
    Running,
    AddSpeed,
    Waiting,
}

/// <summary>What the player's train is doing.</summary>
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

/// <summary>How something beside the road moves.</summary>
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
