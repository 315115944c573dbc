/// <summary>The measures and cameras of the home in the train.</summary>
public class HomeConfig(HomeConfigCA ca) : ConfigBase<HomeConfigCA>(ca);

/// <summary>The measures and cameras of the home in the train.</summary>
public class HomeConfigCA : ConfigCA
{
    public double ViewAngle;
    public double CellX;
    public double CellZ;
    public double CellY;
    public double tileAngleX = 90;
    public List<Dictionary<string, object?>> passagewayList = [];
    public double CameraY;
    public int CameraSize;
    public double CameraZ;
    public int CameraX;
    public double HomeCameraY;
    public int HomeCameraSize;
    public double HomeCameraZ;
    public int HomeCameraX;
    public double HomeDesginCameraY;
    public int HomeDesginCameraSize;
    public double HomeDesignCameraZ;
    public int HomeDesignCameraX;
    public double HomeDesignFloorCameraY;
    public int HomeDesignFloorCameraSize;
    public double HomeDesignFloorCameraZ;
    public int HomeDesignFloorCameraX;
    public double HomeCameraSwitchTime = 0.5;
    public int CabinConnectWidthCell;
    public int receiveTimeMin;
    public double yChangeZ;
    public double yChangeZFurniture;
    public int farClipPlane;
    public double ResponseTime;
    public double floorTileOffset;
    public double wallTileOffset;
    public double focusCameraOffsetZ = 1;
    public bool isOpenGyro;
    public double gyroSpeedRatio = 0.2;
    public double gyroBeginRotateLimitY = 2;
    public double gyroRotateBoundLimitY = 5;
    public double gyroBeginRotateLimitZ = 1;
    public double gyroRotateBoundLimitZ = 2.5;
    public int fishTankRespondRadius = 150;
    public double homeCharacterDefaultXAngle = 20;
    public string cameraDefaultPath = "";
    public List<CameraTimeEffect> cameraEffectPathList = [];
    public double speedRatio;
    public double furPlaceCamMoveTime = 0.5;
    public double characterDefaultHeight;
    public double CameraMoveSpeed = 1;
    /// <summary>The template that shows whenever somebody eats.</summary>
    public string eatEffect = "";
}
