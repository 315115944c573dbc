namespace Plume;

/// <summary>How far something beside the road has been loaded.</summary>
public enum ObjState
{
    ReadyLoad,
    Loaded,
    UnLoad,
}
