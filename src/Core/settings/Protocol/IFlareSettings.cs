namespace QV.Core.Settings.Protocol;

/// <summary>The lens flares of a scene.</summary>
public interface IFlareSettings
{
    float FadeSpeed { get; }
    float Strength { get; }
}
