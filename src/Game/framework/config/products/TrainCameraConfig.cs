/// <summary>The cameras of the train view.</summary>
public class TrainCameraConfig(TrainCameraConfigCA ca) : ConfigBase<TrainCameraConfigCA>(ca);

/// <summary>The cameras of the train view.</summary>
public class TrainCameraConfigCA : ConfigCA
{
    [Property("相机切换列表", Columns = "name")] public List<TrainCameraListFVO> trainCameraList = [];
}

/// <summary>One camera of the train view.</summary>
public class TrainCameraListFVO
{
    [Property("相机名称")] public string name = "";
    [Property("是否可转动视角")] public bool isCanMove = true;
    [Property("是否加速视距")] public bool isRushView = true;
    [Property("初始上下位置")] public double posY;
    [Obsolete, Property("初始左右位置")] public double posX;
    [Obsolete, Property("初始前后位置")] public double posZ;
    [Property("初始上下角度")] public double rotX;
    [Property("初始左右角度")] public double rotY;
    [Property("main初始Y位置")] public double mainPosY;
    [Property("main初始Z位置")] public double mainPosZ;
    [Obsolete, Property("初始视距")] public double fieldView = 56;
    [Property("相机显示挂件")] public string nodePath = "";
}
