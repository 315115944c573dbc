/// <summary>The record of stronger or weaker normal attacks.</summary>
public class BuffNAOffsetCA : BuffSustainCA
{
    public long valueSN;
    public string valueTag = "";
}
