/// <summary>Changes its holder's numbers while another buff is there.</summary>
public class BuffAddAttributeByBuffId(BuffSustainCA ca) : BuffSustain(ca, "AddAttributeByBuffId")
{
    /// <summary>A buff of the holder has begun, or is about to end.</summary>
    public void AddAttribute(bool isAddAttribute) { }
}
