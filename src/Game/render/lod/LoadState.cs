namespace LODGroupIJob;

/// <summary>The state of something that is streamed.</summary>
public enum LoadState { None, Active, UnLoading, UnLoaded, Loading, Loaded, Unload, Failed }
