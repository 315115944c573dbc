/// <summary>The record of an immunity to one buff.</summary>
public class BuffImmuneByIdCA : BuffSustainCA
{
    public FactoryOrder buff = new();
}
