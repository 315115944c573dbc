/// <summary>What each account level needs and gives.</summary>
public class ExpConfig(ExpConfigCA ca) : ConfigBase<ExpConfigCA>(ca);

/// <summary>What each account level needs and gives.</summary>
public class ExpConfigCA : ConfigCA
{
    [Summary(typeof(ConfigFactory), nameof(ConfigFactory.ExpDetail))]
    [Property("经验表")] public List<ExpConfigFVO> expList = [];
}
