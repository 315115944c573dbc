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
    public List<ExpConfigFVO> expList = [];
}
