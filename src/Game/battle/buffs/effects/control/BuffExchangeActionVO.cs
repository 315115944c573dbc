/// <summary>An action, and what replaces it.</summary>
public class BuffExchangeActionVO
{
    public FactoryOrder sourceActionID = new();
    public FactoryOrder targetActionID = new();
}
