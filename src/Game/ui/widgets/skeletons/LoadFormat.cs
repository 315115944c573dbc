namespace Plume;

/// <summary>When a figure loads what its template names.</summary>
public enum LoadFormat
{
    /// <summary>With its panel.</summary>
    Panel = 0,

    /// <summary>Whenever its object is switched on.</summary>
    Node = 1,
}
