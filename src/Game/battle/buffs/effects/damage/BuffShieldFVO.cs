/// <summary>One kind of shield.</summary>
public class BuffShieldFVO
{
    public FactoryOrder buffId = new();
}
