/// <summary>A skill of a character and how many cards of it there are.</summary>
[ByFactory]
public class UnitCardFVO
{
    public int num;
    public FactoryOrder skillId = new();
    public bool isDerivative;
}
