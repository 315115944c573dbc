/// <summary>The record of an attribute's tag.</summary>
public class TagAttrCA : CABase
{
    public string tagName = "";
    public int tagID;
    public bool isShowDetail;
    public string temptagNameRichText = "";
    public string tagNameRichText = "";
    public string detail = "";
}
