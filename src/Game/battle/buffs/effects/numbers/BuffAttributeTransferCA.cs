/// <summary>The record of a share that becomes something else.</summary>
public class BuffAttributeTransferCA : BuffSustainCA
{
    public string source = "";
    public string target = "";
    public long percent_SN;
}
