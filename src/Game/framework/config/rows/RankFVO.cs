/// <summary>The lowest score of a rating.</summary>
public class RankFVO
{
    public double score;
    public string rank = "";
}
