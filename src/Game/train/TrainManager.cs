/// <summary>The player's train and how it is seen.</summary>
public class TrainManager : ManagerBase
{
    public Plume.InternalTrainManager? InternalTrainManager { get; set; }

    public void SetCameraFar(float far) { }

    public void SetProfileIsBloom(bool isBloom) { }
}
