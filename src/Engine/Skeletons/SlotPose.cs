namespace Engine;

/// <summary>What a slot shows now.</summary>
internal struct SlotPose
{
    /// <summary>What it shows while the animation doesn't set it.</summary>
    public string? RestPart;

    public string? Part;
    public Sprite? Sprite;

    /// <summary>Whether animations can't change the part.</summary>
    public bool IsHeld;

    public float Alpha;
    public Color Colour;
    public int Over;
}
