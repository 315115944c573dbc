/// <summary>The record of a draw.</summary>
public class BuffDrawCardBaseCA : BuffBaseCA
{
    public string cardSource = "";
    public long cardNum_SN;
    public string cardNumRateTag = "";
}
