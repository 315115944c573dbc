namespace Common.Display;

/// <summary>An object that is culled by distance, and how far beyond the view distance it stays active.</summary>
public readonly record struct DisplayManagerWatchee(SceneObject go, float enableDis);
