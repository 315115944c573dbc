/// <summary>How many things may be drawn.</summary>
public class LevelDropNumFVO
{
    public int num;
    public int weight;
}
