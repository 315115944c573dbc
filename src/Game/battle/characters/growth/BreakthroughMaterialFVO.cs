/// <summary>What a breakthrough uses up.</summary>
public class BreakthroughMaterialFVO
{
    public FactoryOrder itemId = new();
    public int num;
}
