/// <summary>The cameras of the train view.</summary>
public class TrainCameraConfig(TrainCameraConfigCA ca) : ConfigBase<TrainCameraConfigCA>(ca);

/// <summary>The cameras of the train view.</summary>
public class TrainCameraConfigCA : ConfigCA
{
    public List<TrainCameraListFVO> trainCameraList = [];
}

/// <summary>One camera of the train view.</summary>
public class TrainCameraListFVO
{
    public string name = "";
    public bool isCanMove;
    public bool isRushView;
    public double posY;
    public double posX;
    public double posZ;
    public double rotX;
    public double rotY;
    public double mainPosY;
    public double mainPosZ;
    public double fieldView;
    public string nodePath = "";
}
