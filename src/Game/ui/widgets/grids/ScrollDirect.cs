namespace Plume;

/// <summary>The way a grid scrolls.</summary>
public enum ScrollDirect : byte
{
    None = 0,
    Horizontal = 1,
    Vertical = 2,
}
