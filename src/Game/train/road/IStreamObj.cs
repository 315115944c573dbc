namespace Plume;

/// <summary>Something beside the road that is only there while it can be seen.</summary>
public interface IStreamObj
{
    void LoadRes();

    void UnLoadRes();

    void OnUpdate();

    bool IsInCamera { get; set; }

    /// <summary>Somewhat farther off than out of <see cref="IsInCamera"/>, so that nothing comes and goes at the edge.</summary>
    bool IsOutCamera { get; }

    ObjState ObjState { get; set; }
}
