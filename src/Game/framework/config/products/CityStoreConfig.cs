/// <summary>The cameras of the station store.</summary>
public class CityStoreConfig(CityStoreConfigCA ca) : ConfigBase<CityStoreConfigCA>(ca);

/// <summary>The cameras of the station store.</summary>
public class CityStoreConfigCA : ConfigCA
{
    [Property("镜头X")] public double stationPlaceCamX = 16;
    [Property("镜头Y")] public double stationPlaceCamY = 4;
    [Property("镜头Z")] public double stationPlaceCamZ = -17;
    [Property("镜头广角")] public int stationPlaceFieldOfView = 60;
    [Property("镜头倾斜")] public double stationPlaceCamRot = 15;
    [Property("特殊镜头X")] public double specialCamX = 16;
    [Property("特殊镜头Y")] public double specialCamY = 4;
    [Property("特殊镜头Z")] public double specialCamZ = -17;
    [Property("特殊倾角")] public double specialCamRot = -17;
    [Property("特殊镜头广角")] public int specialFieldOfView = 60;
    [Property("镜头锁定左")] public double camLeft = 11;
    [Property("镜头锁定右")] public double camRight = 23;
    [RegisteredByScripts] public double specialRotation;
}
