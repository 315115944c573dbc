/// <summary>What a slider does when it is released.</summary>
public enum SliderType
{
    None = 0,
    Normal = 1,

    /// <summary>Moves back to the next lower stop.</summary>
    Engine = 2,
}
