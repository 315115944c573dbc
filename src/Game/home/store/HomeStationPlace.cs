/// <summary>A shop on a platform.</summary>
public class HomeStationPlace(HomeStationPlaceCA ca) : Product(ca);

/// <summary>A shop on a platform, and where its cameras stand.</summary>
public class HomeStationPlaceCA : CABase
{
    [ByScripts] public string resDir = "";
    [ByScripts] public string npcTree = "";
    [ByScripts] public string animationPrefab = "";
    [ByScripts] public double animationCameraX;
    [ByScripts] public double animationCameraY;
    [ByScripts] public double animationCameraZ;
    [ByScripts] public double animationCameraRot;
    [ByScripts] public double animationFieldOfView;
    [ByScripts] public double cameraLeft;
    [ByScripts] public double cameraRight;
}
