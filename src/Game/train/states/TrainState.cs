namespace Plume;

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
