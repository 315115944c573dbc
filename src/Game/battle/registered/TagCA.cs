/// <summary>The record of a tag.</summary>
public class TagCA : CABase
{
    public string tagName = "";
    public string icon = "";
    public string tagNameRichText = "";
}
