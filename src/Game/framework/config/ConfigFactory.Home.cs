public partial class ConfigFactory
{
    private void RegHome()
    {
        var schema = new ModSchema(this, "家园配置", isExported: false);
        schema.Number("ViewAngle", "格子透视角度", "45.5");
        schema.Line("格子尺寸（像素）");
        schema.Number("CellX", "格子X", "52.25");
        schema.Number("CellZ", "格子Z", "20.45");
        schema.Number("CellY", "格子Y", "52.25");
        schema.Number("tileAngleX", "地砖模型默认x轴旋转", "90");
        schema.Line("车厢尺寸（格）");
        schema.Whole("CoachX", "车厢X", "60");
        schema.Whole("CoachZ", "车厢Z", "16");
        schema.Whole("CoachY", "车厢Y", "12");
        schema.ListOfMaps("passagewayList", "地面过道", summary: PassagewayDetail);
        schema.Whole("z", "Z轴行数", 0);
        schema.End();
    }

    private void RegHomeRest()
    {
        var schema = new ModSchema(this, "家园配置", isExported: false);
        schema.Number("CameraY", "主页摄像机高度", "0");
        schema.Whole("CameraSize", "主页摄像机大小", "0");
        schema.Number("CameraZ", "主页摄像机Z轴位置", "0");
        schema.Whole("CameraX", "主页摄像机X轴旋转", "0");
        schema.Number("HomeCameraY", "车厢摄像机高度", "0");
        schema.Whole("HomeCameraSize", "车厢摄像机大小", "0");
        schema.Number("HomeCameraZ", "车厢摄像机Z轴位置", "0");
        schema.Whole("HomeCameraX", "车厢摄像机X轴旋转", "0");
        schema.Number("HomeDesginCameraY", "装扮默认摄像机高度", "0");
        schema.Whole("HomeDesginCameraSize", "装扮默认摄像机大小", "0");
        schema.Number("HomeDesignCameraZ", "装扮默认摄像机Z轴位置", "0");
        schema.Whole("HomeDesignCameraX", "装扮默认摄像机X轴旋转", "0");
        schema.Number("HomeDesignFloorCameraY", "装扮地面摄像机高度", "0");
        schema.Whole("HomeDesignFloorCameraSize", "装扮地面摄像机大小", "0");
        schema.Number("HomeDesignFloorCameraZ", "装扮地面摄像机Z轴位置", "0");
        schema.Whole("HomeDesignFloorCameraX", "装扮地面摄像机X轴旋转", "0");
        schema.Number("HomeCameraSwitchTime", "家园相机切换动画", "0.5");
        schema.Whole("CabinConnectWidthCell", "车厢连接处宽度格子数", "0");
        schema.Whole("receiveTimeMin", "最短领取时间", "300").SetPythondicIgnore(false);
        schema.Number("yChangeZ", "Y轴移动多少像素Z轴移动1格", "25");
        schema.Number("yChangeZFurniture", "家具Y轴移动多少像素Z轴移动1格", "25");
        schema.Whole("farClipPlane", "相机截图区域", "3000");
        schema.Number("ResponseTime", "人物长按时间", "0.5");
        schema.Number("floorTileOffset", "地面网格高度", "0");
        schema.Number("wallTileOffset", "墙面网格高度", "0");
        schema.Number("focusCameraOffsetZ", "聚焦相机Z偏移", "1");
        schema.Flag("isOpenGyro", "是否开启陀螺仪", "False");
        schema.Number("gyroSpeedRatio", "陀螺仪速度比例", "0.25");
        schema.Number("gyroBeginRotateLimitY", "陀螺仪转动视角阈值Y", "2.0");
        schema.Number("gyroRotateBoundLimitY", "陀螺仪转动视角边界限制Y", "5");
        schema.Number("gyroBeginRotateLimitZ", "陀螺仪转动视角阈值Z", "1");
        schema.Number("gyroRotateBoundLimitZ", "陀螺仪转动视角边界限制Z", "2.5");
        schema.Whole("fishTankRespondRadius", "鱼缸点击响应半径", "150");
        schema.Number("homeCharacterDefaultXAngle", "家园角色默认X旋转角度", "0");
        schema.Path("cameraDefaultPath", "相机默认效果资源路径");
        schema.List<CameraTimeEffect>("cameraEffectPathList", "相机效果资源路径 时间:路径");
        schema.Word("time", "变化时间");
        schema.Path("path", "相机效果路径");
        schema.End();
        schema.Number("speedRatio", "前后端速度系数", "20").SetPythondicIgnore(false);
        schema.Number("furPlaceCamMoveTime", "摆放家具时相机移动时间", "0.5");
        schema.Number("characterDefaultHeight", "角色默认高度", "0");
        schema.Number("CameraMoveSpeed", "家园摄像机移动系数", "1");
    }
}
