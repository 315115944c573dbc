/// <summary>A mine that may appear.</summary>
public class MineArryFVO
{
    public FactoryOrder id = new();
}
