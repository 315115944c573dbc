namespace LODGroupIJob;

/// <summary>How far something is that is streamed in.</summary>
public enum LoadState { None, Active, UnLoading, UnLoaded, Loading, Loaded, Unload, Failed }
