/// <summary>A block of a notice's body.</summary>
public class NoticeList
{
    public string resStr = "";
    public string picurl = "";

    /// <summary>The screen that the block leads to.</summary>
    public string jumpInterfaceId = "";

    public string underText = "";
    public string alignmentType = "";
}
