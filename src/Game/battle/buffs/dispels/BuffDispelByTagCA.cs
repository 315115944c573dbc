/// <summary>The record of a dispel by tag.</summary>
public class BuffDispelByTagCA : BuffDispelBaseCA
{
    public List<CardTagFVO> targetTagIds = [];

    /// <summary>The name of an <see cref="Enum_Buff.CheckTagType"/>.</summary>
    public string judgeType = "";

    public bool isTriggerDispelEffect;
    public bool isDispelCantDispel;
}
