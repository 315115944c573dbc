/// <summary>The record of a card.</summary>
public class CardCA : CABase
{
    public string name = "";
    public string cardType = "";
    public FactoryOrder actionId = new();
    public string color = "";
    public long cost_SN;
}
