/// <summary>A shop on a platform.</summary>
public class HomeStationPlace(HomeStationPlaceCA ca) : Product(ca);

/// <summary>A shop on a platform, and where its cameras stand.</summary>
public class HomeStationPlaceCA : CABase
{
    public string resDir = "";
    public string npcTree = "";
    public string animationPrefab = "";
    public double animationCameraX;
    public double animationCameraY;
    public double animationCameraZ;
    public double animationCameraRot;
    public double animationFieldOfView;
    public double cameraLeft;
    public double cameraRight;
}
