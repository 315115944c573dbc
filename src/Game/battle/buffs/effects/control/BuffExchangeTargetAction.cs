/// <summary>Lets its holder do something else instead.</summary>
public class BuffExchangeTargetAction(BuffExchangeTargetActionCA ca) : BuffSustain(ca, "ExchangeAction")
{
    public new BuffExchangeTargetActionCA ca = ca;

    /// <summary>What replaces an action, or none.</summary>
    public BuffExchangeActionVO? Judge(int actionId)
    {
        foreach (var row in ca.changeActionList)
            if (row.sourceActionID.id == actionId)
                return row;
        return null;
    }
}
