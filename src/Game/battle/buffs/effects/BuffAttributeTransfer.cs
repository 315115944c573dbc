/// <summary>Turns a share of one of its holder's numbers into another one.</summary>
public class BuffAttributeTransfer(BuffSustainCA ca) : BuffSustain(ca, "AttributeTransfer")
{
    /// <summary>One of the holder's numbers has changed by so much.</summary>
    public void Transfer(long amountSN, string attributeType) { }
}
