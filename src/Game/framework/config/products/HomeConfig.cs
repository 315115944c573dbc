/// <summary>The measures and cameras of the home in the train.</summary>
public class HomeConfig(HomeConfigCA ca) : ConfigBase<HomeConfigCA>(ca);

/// <summary>The measures and cameras of the home in the train.</summary>
public class HomeConfigCA : ConfigCA
{
    [Obsolete, Unexported, Property("格子透视角度")] public double ViewAngle = 45.5;

    [Heading("格子尺寸（像素）")]
    [Unexported, Property("格子X")] public double CellX = 52.25;

    [Unexported, Property("格子Z")] public double CellZ = 20.45;
    [Unexported, Property("格子Y")] public double CellY = 52.25;
    [Unexported, Property("地砖模型默认x轴旋转")] public double tileAngleX = 90;

    [Heading("车厢尺寸（格）")]
    [Obsolete, Unexported, Property("车厢X")] public int CoachX = 60;

    [Obsolete, Unexported, Property("车厢Z")] public int CoachZ = 16;
    [Obsolete, Unexported, Property("车厢Y")] public int CoachY = 12;

    /// <summary>The rows of the floor that lead from coach to coach.</summary>
    [ByFactory] public List<Dictionary<string, object?>> passagewayList = [];

    [Unexported, Property("主页摄像机高度")] public double CameraY;
    [Obsolete, Unexported, Property("主页摄像机大小")] public int CameraSize;
    [Unexported, Property("主页摄像机Z轴位置")] public double CameraZ;
    [Unexported, Property("主页摄像机X轴旋转")] public int CameraX;
    [Unexported, Property("车厢摄像机高度")] public double HomeCameraY;
    [Unexported, Property("车厢摄像机大小")] public int HomeCameraSize;
    [Unexported, Property("车厢摄像机Z轴位置")] public double HomeCameraZ;
    [Unexported, Property("车厢摄像机X轴旋转")] public int HomeCameraX;
    [Unexported, Property("装扮默认摄像机高度")] public double HomeDesginCameraY;
    [Obsolete, Unexported, Property("装扮默认摄像机大小")] public int HomeDesginCameraSize;
    [Unexported, Property("装扮默认摄像机Z轴位置")] public double HomeDesignCameraZ;
    [Unexported, Property("装扮默认摄像机X轴旋转")] public int HomeDesignCameraX;
    [Unexported, Property("装扮地面摄像机高度")] public double HomeDesignFloorCameraY;
    [Obsolete, Unexported, Property("装扮地面摄像机大小")] public int HomeDesignFloorCameraSize;
    [Unexported, Property("装扮地面摄像机Z轴位置")] public double HomeDesignFloorCameraZ;
    [Unexported, Property("装扮地面摄像机X轴旋转")] public int HomeDesignFloorCameraX;
    [Unexported, Property("家园相机切换动画")] public double HomeCameraSwitchTime = 0.5;
    [Unexported, Property("车厢连接处宽度格子数")] public int CabinConnectWidthCell;
    [Obsolete, Property("最短领取时间")] public int receiveTimeMin = 300;
    [Unexported, Property("Y轴移动多少像素Z轴移动1格")] public double yChangeZ = 25;
    [Unexported, Property("家具Y轴移动多少像素Z轴移动1格")] public double yChangeZFurniture = 25;
    [Unexported, Property("相机截图区域")] public int farClipPlane = 3000;
    [Unexported, Property("人物长按时间")] public double ResponseTime = 0.5;
    [Unexported, Property("地面网格高度")] public double floorTileOffset;
    [Unexported, Property("墙面网格高度")] public double wallTileOffset;
    [Unexported, Property("聚焦相机Z偏移")] public double focusCameraOffsetZ = 1;
    [Unexported, Property("是否开启陀螺仪")] public bool isOpenGyro;
    [Unexported, Property("陀螺仪速度比例")] public double gyroSpeedRatio = 0.25;
    [Unexported, Property("陀螺仪转动视角阈值Y")] public double gyroBeginRotateLimitY = 2;
    [Unexported, Property("陀螺仪转动视角边界限制Y")] public double gyroRotateBoundLimitY = 5;
    [Unexported, Property("陀螺仪转动视角阈值Z")] public double gyroBeginRotateLimitZ = 1;
    [Unexported, Property("陀螺仪转动视角边界限制Z")] public double gyroRotateBoundLimitZ = 2.5;
    [Unexported, Property("鱼缸点击响应半径")] public int fishTankRespondRadius = 150;
    [Unexported, Property("家园角色默认X旋转角度")] public double homeCharacterDefaultXAngle = 0;
    [Obsolete, Unexported, Path("相机默认效果资源路径")] public string cameraDefaultPath = "";
    [Obsolete, Unexported, Property("相机效果资源路径 时间:路径")] public List<CameraTimeEffect> cameraEffectPathList = [];
    [Property("前后端速度系数")] public double speedRatio = 20;
    [Unexported, Property("摆放家具时相机移动时间")] public double furPlaceCamMoveTime = 0.5;
    [Unexported, Property("角色默认高度")] public double characterDefaultHeight;
    [Unexported, Property("家园摄像机移动系数")] public double CameraMoveSpeed = 1;

    /// <summary>The template that shows while a character eats.</summary>
    [RegisteredByScripts] public string eatEffect = "";
}
