/// <summary>The record of a buff that waits for cards with certain tags in a row.</summary>
public class BuffTriggerUseSameCardByTagCA : BuffTriggerUseSameCardCA
{
    public List<CardTagFVO> tagList = [];

    /// <summary>The name of an <see cref="Enum_Buff.CheckTagType"/>.</summary>
    public string tagType = "";
}
