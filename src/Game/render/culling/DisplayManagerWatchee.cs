namespace Common.Display;

/// <summary>An object that is watched, and how far beyond the view it stays on.</summary>
public readonly record struct DisplayManagerWatchee(SceneObject go, float enableDis);
