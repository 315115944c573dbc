/// <summary>The score that a rank takes.</summary>
public class LevelMaxScoreFVO
{
    public int gradeLine;
}
