namespace Plume;

/// <summary>Something beside the road that is loaded only while it is in view.</summary>
public interface IStreamObj
{
    void LoadRes();

    void UnLoadRes();

    void OnUpdate();

    bool IsInCamera { get; set; }

    /// <summary>Its limit is farther away than that of <see cref="IsInCamera"/>, so that nothing flickers at the edge.</summary>
    bool IsOutCamera { get; }

    ObjState ObjState { get; set; }
}
