/// <summary>One foe of a group.</summary>
public class GroupEnemyFVO
{
    public FactoryOrder id = new();
    public int probability;
}
