namespace QV.Core.Settings.Protocol;

/// <summary>What shiny things reflect, and how strongly.</summary>
public interface IReflectionSettings
{
    int Bounces { get; }
    float Intensity { get; }
    DefaultReflectionMode DefaultMode { get; }
}
