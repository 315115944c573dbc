using Engine;

namespace QV.Core.Settings.Protocol;

/// <summary>The ambient light of a scene.</summary>
public interface IAmbientSettings
{
    AmbientMode Mode { get; }
    Color EquatorColor { get; }
    Color GroundColor { get; }
    Color SkyColor { get; }
    Color Light { get; }
    float Intensity { get; }
}
