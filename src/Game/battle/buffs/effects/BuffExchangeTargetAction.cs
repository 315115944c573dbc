/// <summary>Lets its holder do something else instead.</summary>
public class BuffExchangeTargetAction : BuffSustain
{
    public BuffExchangeTargetAction(BuffSustainCA ca) : base(ca) { }

    /// <summary>What replaces an action, or none.</summary>
    public BuffExchangeActionVO? Judge(int actionId) => null;
}
