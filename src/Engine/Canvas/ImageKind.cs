namespace Engine;

/// <summary>How an image fills its rectangle.</summary>
public enum ImageKind
{
    /// <summary>Stretched.</summary>
    Simple,

    /// <summary>The borders keep their size, the middle stretches.</summary>
    Sliced,

    /// <summary>Repeated at its natural size.</summary>
    Tiled,

    /// <summary>Only a part of it is visible, cut along a line.</summary>
    Filled,

    /// <summary>Only a part of it is visible, cut like a clock face.</summary>
    Radial,
}
