namespace Engine;

/// <summary>An animation's keyframes for one slot; they override its rest pose.</summary>
internal sealed class SlotKeys(int slot)
{
    public readonly int Slot = slot;
    public Keys<string?>? Part;
    public Keys<float>? Alpha;
    public Keys<Color>? Colour;

    /// <summary>The index of the slot in front of which it is drawn, or −1 for its regular position.</summary>
    public Keys<int>? Over;
}
