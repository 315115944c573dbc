/// <summary>The tags that stand for sides and jobs.</summary>
public class EnumConfig(EnumConfigCA ca) : ConfigBase<EnumConfigCA>(ca);

/// <summary>The tags that stand for sides and jobs.</summary>
public class EnumConfigCA : ConfigCA
{
    public List<EnumConfigFVO> enumSideList = [];
    public List<EnumConfigFVO> enumJobList = [];
}

/// <summary>The tag that stands for one side or job.</summary>
public class EnumConfigFVO
{
    public FactoryOrder tagId = new();
}
