namespace Engine.Desktop;

/// <summary>Options for opening the window.</summary>
/// <param name="IsPaced">Whether the frame rate is limited to <see cref="Screen.TargetFrameRate"/>; off for unattended runs.</param>
/// <param name="Icon">An image file for the window's icon.</param>
public sealed record WindowOptions(string Title, int Width = 0, int Height = 0, bool IsPaced = true, byte[]? Icon = null);
