namespace Engine.Desktop;

/// <summary>How the window opens.</summary>
/// <param name="IsPaced">Shows at most <see cref="Screen.TargetFrameRate"/> frames a second; off for runs that need no watching.</param>
/// <param name="Icon">A picture file for the window's icon.</param>
public sealed record WindowOptions(string Title, int Width = 0, int Height = 0, bool IsPaced = true, byte[]? Icon = null);
