/// <summary>The graphics options and the defaults of each device.</summary>
public class SetConfig : ConfigBase
{
    public new SetConfigCA ca = null!;

    public SetConfig(SetConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (SetConfigCA)base.ca;
    }
}
