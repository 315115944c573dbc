/// <summary>What levels add. Battles read its record.</summary>
public class Growth(GrowthCA ca) : Product(ca)
{
    public new GrowthCA ca => (GrowthCA)base.ca;
}

/// <summary>What a level adds.</summary>
public class GrowthCA : CABase
{
    public long gHp_SN;
    public long gDef_SN;
    public long gAtk_SN;
}

/// <summary>How much stronger foes are at each level.</summary>
public class GrowthAttributeMulti(GrowthAttributeMultiCA ca) : Product(ca)
{
    public new GrowthAttributeMultiCA ca => (GrowthAttributeMultiCA)base.ca;
}

/// <summary>How much stronger foes are at each level.</summary>
public class GrowthAttributeMultiCA : CABase
{
    public List<GrowthMultiFVO> multiList = [];
}

/// <summary>How much stronger foes are at one level.</summary>
public class GrowthMultiFVO
{
    public long hpMulti_SN = 10000;
    public long defMulti_SN = 10000;
    public long atkMulty_SN = 10000;
}

/// <summary>A parameter that grows with the level.</summary>
public class GrowthTag(GrowthTagCA ca) : Product(ca)
{
    public new GrowthTagCA ca => (GrowthTagCA)base.ca;
}

/// <summary>A parameter that grows with the level: one row for each.</summary>
public class GrowthTagCA : CABase
{
    public string tag = "";
    public List<GrowthTagFVO> growthTagList = [];
}

/// <summary>A parameter at one level.</summary>
public class GrowthTagFVO
{
    public long numSN;
}
