namespace Plume;

/// <summary>Whether something beside the road is loaded.</summary>
public enum ObjState
{
    ReadyLoad,
    Loaded,
    UnLoad,
}
