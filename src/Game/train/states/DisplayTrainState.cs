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
