namespace Plume;

/// <summary>When a figure loads its resources.</summary>
public enum LoadFormat
{
    /// <summary>With its panel.</summary>
    Panel = 0,

    /// <summary>When its object is enabled.</summary>
    Node = 1,
}
