/// <summary>A list of what a box may hold.</summary>
public class BoxRewardFVO
{
    public FactoryOrder id = new();
    public int weight;
}
