/// <summary>The record of cards by their cost.</summary>
public class BuffDestroyCardByCostCA : DestroyCardsCA
{
    /// <summary>The name of an <see cref="Enum_Buff.Condition"/>.</summary>
    public string conditionType = "";

    public long cost_SN;

    /// <summary>How many of each pile.</summary>
    public int count;
}
