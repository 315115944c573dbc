/// <summary>Something that a battle gives.</summary>
public class LevelDropFVO
{
    [Reference("物品id", LevelFactory.Things)] public FactoryOrder itemId = new();
    [Property("数量")] public int num;
    [Property("权重")] public int weight;
    [Property("唯一掉落")] public bool isUnique;
}
