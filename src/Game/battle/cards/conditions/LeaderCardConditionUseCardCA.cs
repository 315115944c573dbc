/// <summary>The record of a condition that counts the cards that are played, except the leader's own.</summary>
public class LeaderCardConditionUseCardCA : LeaderCardConditionBaseCA
{
    public FactoryOrder cardId = new();
    public string condition = "";
    public long cost_SN;

    /// <summary>Any other card in between starts the count anew.</summary>
    public bool isContinuous;
}
