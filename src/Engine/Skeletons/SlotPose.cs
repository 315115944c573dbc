namespace Engine;

/// <summary>The current state of a slot.</summary>
internal struct SlotPose
{
    /// <summary>The part that is shown while the animation doesn't set one.</summary>
    public string? RestPart;

    public string? Part;
    public Sprite? Sprite;

    /// <summary>Whether animations can't change the part.</summary>
    public bool IsHeld;

    public float Alpha;
    public Color Colour;
    public int Over;
}
