/// <summary>How the train moves and is seen.</summary>
public class TrainConfig : ConfigBase
{
    public new TrainConfigCA ca = null!;

    public TrainConfig(TrainConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (TrainConfigCA)base.ca;
    }
}
