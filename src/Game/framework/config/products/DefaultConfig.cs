/// <summary>The default settings of the game.</summary>
public class DefaultConfig : ConfigBase
{
    public new DefaultConfigCA ca = null!;

    public DefaultConfig(DefaultConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (DefaultConfigCA)base.ca;
    }
}
