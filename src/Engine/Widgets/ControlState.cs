namespace Engine;

/// <summary>How a control looks.</summary>
public enum ControlState
{
    Normal,
    Hovered,
    Pressed,
    Disabled,
}
