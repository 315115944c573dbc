/// <summary>The record of a random number.</summary>
public class BuffRandomCustomValueCA : BuffBaseCA
{
    public long minSN;
    public long maxSN;

    /// <summary>Only every so manieth number can come; less than 1 for all.</summary>
    public long stepSN;

    public string tag = "";
}
