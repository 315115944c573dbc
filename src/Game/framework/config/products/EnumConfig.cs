/// <summary>The tags that stand for sides and jobs.</summary>
public class EnumConfig(EnumConfigCA ca) : ConfigBase<EnumConfigCA>(ca);

/// <summary>The tags that stand for sides and jobs.</summary>
public class EnumConfigCA : ConfigCA
{
    [Heading("阵营-------------------------")]
    [Obsolete, References<TagFactory>("阵营枚举", "阵营标签", "阵营", Columns = "tagId")] public List<EnumConfigFVO> enumSideList = [];

    [Heading("职业-------------------------")]
    [Obsolete, References<TagFactory>("职业枚举", "职业标签", "职业", Columns = "tagId")] public List<EnumConfigFVO> enumJobList = [];
}

/// <summary>The tag that stands for one side or job.</summary>
public class EnumConfigFVO
{
    [ByFactory] public FactoryOrder tagId = new();
}
