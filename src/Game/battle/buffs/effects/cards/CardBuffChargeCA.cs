/// <summary>The record of how far a card is charged.</summary>
public class CardBuffChargeCA : BuffBaseCA
{
    public string source = "";
    public string customDataTag = "";
    public long rateFactorSN;
}
