namespace QV.Core.Settings.Protocol;

/// <summary>The reflections of a scene.</summary>
public interface IReflectionSettings
{
    int Bounces { get; }
    float Intensity { get; }
    DefaultReflectionMode DefaultMode { get; }
}
