/// <summary>The cameras of the station store.</summary>
public class CityStoreConfig(CityStoreConfigCA ca) : ConfigBase<CityStoreConfigCA>(ca);

/// <summary>The cameras of the station store.</summary>
public class CityStoreConfigCA : ConfigCA
{
    public double stationPlaceCamX;
    public double stationPlaceCamY;
    public double stationPlaceCamZ;
    public int stationPlaceFieldOfView;
    public double stationPlaceCamRot;
    public double specialCamX;
    public double specialCamY;
    public double specialCamZ;
    public double specialCamRot;
    public int specialFieldOfView;
    public double camLeft;
    public double camRight;
    public double specialRotation;
}
