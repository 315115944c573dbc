/// <summary>What a slider does when it is let go.</summary>
public enum SliderType
{
    None = 0,
    Normal = 1,

    /// <summary>Falls back to the stop below.</summary>
    Engine = 2,
}
