/// <summary>The record of how a thing looks.</summary>
public class ItemViewCA : CABase
{
    public string iconUrl = "";
}
