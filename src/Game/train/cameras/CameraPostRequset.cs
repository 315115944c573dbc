namespace tarn.home;

/// <summary>What to do with a camera as soon as it exists.</summary>
public class CameraPostRequset
{
    public enCameraType type;

    /// <summary>The profile for its picture, if any.</summary>
    public string? postPath;

    public enCameraActiveSta active;
    public bool isUsed;
}
