/// <summary>The measures and cameras of the home in the train.</summary>
public class HomeConfig : ConfigBase
{
    public new HomeConfigCA ca = null!;

    public HomeConfig(HomeConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (HomeConfigCA)base.ca;
    }
}
