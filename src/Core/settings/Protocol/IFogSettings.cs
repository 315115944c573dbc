/*
 * Gives a read-only view of a scene's fog, which FogSettings also accepts as a source to copy.
 */
using Engine;

namespace QV.Core.Settings.Protocol;

/// <summary>The fog of a scene.</summary>
public interface IFogSettings
{
    FogMode Mode { get; }
    bool Fog { get; }
    Color Color { get; }
    float Density { get; }
    float StartDistance { get; }
    float EndDistance { get; }
}
