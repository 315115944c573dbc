/// <summary>A kind of foe that a ram can hit.</summary>
public class StrikeTagFVO
{
    public FactoryOrder id = new();
}
