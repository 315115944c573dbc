/// <summary>The cameras of the train view.</summary>
public class TrainCameraConfigCA : ConfigCA
{
    public List<TrainCameraListFVO> trainCameraList = [];
}
