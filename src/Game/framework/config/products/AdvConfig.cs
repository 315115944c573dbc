/// <summary>The cameras and cards of the arena.</summary>
public class AdvConfig : ConfigBase
{
    public new AdvConfigCA ca = null!;

    public AdvConfig(AdvConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (AdvConfigCA)base.ca;
    }
}
