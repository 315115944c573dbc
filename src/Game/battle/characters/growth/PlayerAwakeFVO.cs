/// <summary>An awakening of a character.</summary>
public class PlayerAwakeFVO
{
    public FactoryOrder awakeId = new();
}
