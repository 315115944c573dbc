/// <summary>The attributes that a unit gains per level. Battles only use its record.</summary>
public class Growth(GrowthCA ca) : Product(ca)
{
    public new GrowthCA ca => (GrowthCA)base.ca;
}

/// <summary>The record of the attributes that a unit gains per level.</summary>
public class GrowthCA : CABase
{
    [Property("血量成长")] public long gHp_SN;
    [Property("防御成长")] public long gDef_SN;
    [Property("攻击成长")] public long gAtk_SN;
}

/// <summary>How much stronger foes are at each level.</summary>
public class GrowthAttributeMulti(GrowthAttributeMultiCA ca) : Product(ca)
{
    public new GrowthAttributeMultiCA ca => (GrowthAttributeMultiCA)base.ca;
}

/// <summary>How much stronger foes are at each level.</summary>
public class GrowthAttributeMultiCA : CABase
{
    [Property("属性倍率调整，index代表等级", Columns = "hpMulti_SN#defMulti_SN#atkMulty_SN")] public List<GrowthMultiFVO> multiList = [];
}

/// <summary>The multipliers of a foe's attributes at one level.</summary>
public class GrowthMultiFVO
{
    [Property("血量倍率")] public long hpMulti_SN = 10000;
    [Property("防御倍率")] public long defMulti_SN = 10000;
    [Property("攻击倍率")] public long atkMulty_SN = 10000;
}

/// <summary>A parameter that grows with the level.</summary>
public class GrowthTag(GrowthTagCA ca) : Product(ca)
{
    public new GrowthTagCA ca => (GrowthTagCA)base.ca;
}

/// <summary>A parameter that grows with the level: one row for each.</summary>
public class GrowthTagCA : CABase
{
    [Property("修正Tag")] public string tag = "";
    [Property("等级成长表，index代表等级", Columns = "numSN")] public List<GrowthTagFVO> growthTagList = [];
}

/// <summary>A parameter at one level.</summary>
public class GrowthTagFVO
{
    [Property("数值")] public long numSN;
}
