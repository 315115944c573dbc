/// <summary>The record of dearer cards.</summary>
public class BuffImprisonCA : BuffSustainCA
{
    public long cost_SN;
    public List<CardTagFVO> tagList = [];

    /// <summary>The name of an <see cref="Enum_Buff.CheckTagType"/>.</summary>
    public string tagType = "";
}
