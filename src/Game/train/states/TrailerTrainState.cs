namespace Plume;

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
