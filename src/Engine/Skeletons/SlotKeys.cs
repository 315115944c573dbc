namespace Engine;

/// <summary>An animation's keys for one slot; they replace what it shows at rest.</summary>
internal sealed class SlotKeys(int slot)
{
    public readonly int Slot = slot;
    public Keys<string?>? Part;
    public Keys<float>? Alpha;
    public Keys<Color>? Colour;

    /// <summary>The slot that it is drawn in front of, or −1 for its own place.</summary>
    public Keys<int>? Over;
}
