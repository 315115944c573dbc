/// <summary>What an awakening uses up.</summary>
public class AwakeMaterialFVO
{
    public FactoryOrder itemId = new();
    public int num;
}
