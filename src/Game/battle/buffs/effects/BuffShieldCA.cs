/// <summary>The record of a shield.</summary>
public class BuffShieldCA : BuffSustainWithValueCA
{
    public FactoryOrder hitEffect = new();
}
