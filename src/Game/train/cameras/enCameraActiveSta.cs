/// <summary>What a request wants of a camera.</summary>
public enum enCameraActiveSta
{
    /// <summary>It stays as it is.</summary>
    None,
    Active,
    UnActive,
}
