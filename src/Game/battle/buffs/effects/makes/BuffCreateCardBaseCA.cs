/// <summary>The record of new cards: how many, for whom, and where they go.</summary>
public class BuffCreateCardBaseCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Cards.CardPositionType"/>.</summary>
    public string destination = "";

    public string source = "";
    public string customDataTag = "";
    public long rateFactorSN;
    public long cost_SN;
    public bool isTempCost;
    public bool isChangeCardType;

    /// <summary>The name of an <see cref="Enum_Cards.CardType"/>.</summary>
    public string cardType = "";

    public bool isTarget;
}
