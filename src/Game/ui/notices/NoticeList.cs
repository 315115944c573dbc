/// <summary>A block of a notice's body.</summary>
public class NoticeList
{
    [RegisteredByScripts] public string resStr = "";
    [RegisteredByScripts] public string picurl = "";

    /// <summary>The screen that the block links to.</summary>
    [RegisteredByScripts] public string jumpInterfaceId = "";

    [RegisteredByScripts] public string underText = "";
    [RegisteredByScripts] public string alignmentType = "";
}
