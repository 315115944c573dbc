/// <summary>The record of a change to when a periodic buff acts next.</summary>
public class BuffAdjustDotFrameCA : BuffBaseCA
{
    public FactoryOrder buff = new();
    public string tag = "";
    public long frameSN;
}
