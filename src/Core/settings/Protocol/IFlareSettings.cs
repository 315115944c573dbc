namespace QV.Core.Settings.Protocol;

/// <summary>The flares of bright lights.</summary>
public interface IFlareSettings
{
    float FadeSpeed { get; }
    float Strength { get; }
}
