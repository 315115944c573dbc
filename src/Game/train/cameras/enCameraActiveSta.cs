/// <summary>Whether a request activates or deactivates a camera.</summary>
public enum enCameraActiveSta
{
    /// <summary>The camera stays as it is.</summary>
    None,
    Active,
    UnActive,
}
