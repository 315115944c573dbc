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
