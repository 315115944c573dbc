/// <summary>The tags that stand for sides and jobs.</summary>
public class EnumConfig : ConfigBase
{
    public new EnumConfigCA ca = null!;

    public EnumConfig(EnumConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (EnumConfigCA)base.ca;
    }
}
