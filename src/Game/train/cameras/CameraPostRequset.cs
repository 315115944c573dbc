namespace tarn.home;

/// <summary>A request to a camera that doesn't exist yet.</summary>
public class CameraPostRequset
{
    public enCameraType type;

    /// <summary>The path of its post-processing profile, if any.</summary>
    public string? postPath;

    public enCameraActiveSta active;
    public bool isUsed;
}
