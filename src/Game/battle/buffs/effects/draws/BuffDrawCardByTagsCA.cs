/// <summary>The record of cards with certain tags.</summary>
public class BuffDrawCardByTagsCA : BuffDrawCardBaseCA
{
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public bool isSelf;
}
