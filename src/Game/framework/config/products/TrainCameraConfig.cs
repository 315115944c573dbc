/// <summary>The cameras of the train view.</summary>
public class TrainCameraConfig : ConfigBase
{
    public new TrainCameraConfigCA ca = null!;

    public TrainCameraConfig(TrainCameraConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (TrainCameraConfigCA)base.ca;
    }
}
