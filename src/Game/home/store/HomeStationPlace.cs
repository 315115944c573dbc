/// <summary>A shop on a platform.</summary>
public class HomeStationPlace(HomeStationPlaceCA ca) : Product(ca);

/// <summary>A shop on a platform, and where its cameras stand.</summary>
public class HomeStationPlaceCA : CABase
{
    [RegisteredByScripts] public string resDir = "";
    [RegisteredByScripts] public string npcTree = "";
    [RegisteredByScripts] public string animationPrefab = "";
    [RegisteredByScripts] public double animationCameraX;
    [RegisteredByScripts] public double animationCameraY;
    [RegisteredByScripts] public double animationCameraZ;
    [RegisteredByScripts] public double animationCameraRot;
    [RegisteredByScripts] public double animationFieldOfView;
    [RegisteredByScripts] public double cameraLeft;
    [RegisteredByScripts] public double cameraRight;
}
