namespace tarn.home;

/// <summary>What a camera shall do as soon as it is there.</summary>
public class CameraPostRequset
{
    public enCameraType type;

    /// <summary>The profile for its picture, if any.</summary>
    public string? postPath;

    public enCameraActiveSta active;
    public bool isUsed;
}
