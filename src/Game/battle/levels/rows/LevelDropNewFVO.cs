/// <summary>Something that a battle may give.</summary>
public class LevelDropNewFVO
{
    public FactoryOrder itemId = new();

    /// <summary>1 means always.</summary>
    public double percent;

    public int numMin;
    public int numMax;
}
