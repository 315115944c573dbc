/// <summary>The record of a tag.</summary>
public class TagCA : CABase
{
    public string tagName = "";
    public string icon = "";
    public int tagID;

    /// <summary>Whether a card's description explains the tag.</summary>
    public bool isShowDetail;

    public string temptagNameRichText = "";
    public string tagNameRichText = "";
    public string detail = "";
}
