/// <summary>What each account level needs and gives.</summary>
public class ExpConfig(ExpConfigCA ca) : ConfigBase<ExpConfigCA>(ca);

/// <summary>What each account level needs and gives.</summary>
public class ExpConfigCA : ConfigCA
{
    public List<ExpConfigFVO> expList = [];
}
