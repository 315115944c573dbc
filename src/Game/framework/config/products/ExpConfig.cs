/// <summary>What each account level needs and gives.</summary>
public class ExpConfig : ConfigBase
{
    public new ExpConfigCA ca = null!;

    public ExpConfig(ExpConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (ExpConfigCA)base.ca;
    }
}

/// <summary>What each account level needs and gives.</summary>
public class ExpConfigCA : ConfigCA
{
    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.ExpDetail))]
    [Property("经验表")] public List<ExpConfigFVO> expList = [];
}
