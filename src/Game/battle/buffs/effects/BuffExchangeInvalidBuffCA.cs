/// <summary>The record of a buff that replaces another one by a third.</summary>
public class BuffExchangeInvalidBuffCA : BuffSustainCA
{
    public FactoryOrder aimBuffId = new();
    public FactoryOrder changeBuffId = new();
}
