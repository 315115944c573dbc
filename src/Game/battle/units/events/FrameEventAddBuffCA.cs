/// <summary>The record of a buff for the targets.</summary>
public class FrameEventAddBuffCA : FrameEventCA
{
    public string targetType = "";
}
