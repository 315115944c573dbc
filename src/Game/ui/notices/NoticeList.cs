/// <summary>A block of a notice's body.</summary>
public class NoticeList
{
    [ByScripts] public string resStr = "";
    [ByScripts] public string picurl = "";

    /// <summary>The screen that the block leads to.</summary>
    [ByScripts] public string jumpInterfaceId = "";

    [ByScripts] public string underText = "";
    [ByScripts] public string alignmentType = "";
}
