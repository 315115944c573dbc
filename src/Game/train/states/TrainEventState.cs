namespace Plume;

/// <summary>How something beside the road moves.</summary>
public enum TrainEventState
{
    None,
    Stand,
    Play,
}
