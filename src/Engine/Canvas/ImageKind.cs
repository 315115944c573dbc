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

    /// <summary>Only a share of it shows, cut along a line.</summary>
    Filled,

    /// <summary>Only a share of it shows, cut like a clock face.</summary>
    Radial,
}
