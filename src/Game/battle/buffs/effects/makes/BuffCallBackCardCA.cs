/// <summary>The record of a card that comes back.</summary>
public class BuffCallBackCardCA : BuffBaseCA
{
    /// <summary>Kept for the data; only cards for one use are remembered.</summary>
    public string type = "";

    public List<CardTagFVO> tagList = [];
    public string tagType = "";
}
