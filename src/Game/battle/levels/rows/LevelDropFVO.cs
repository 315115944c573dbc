/// <summary>Something that a battle gives.</summary>
public class LevelDropFVO
{
    public FactoryOrder itemId = new();
    public int num;
    public int weight;
    public bool isUnique;
}
