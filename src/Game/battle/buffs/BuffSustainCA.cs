/// <summary>The record of a lasting buff.</summary>
public class BuffSustainCA : BuffBaseCA
{
    public int durationFrame;
    public int level;
    public int levelMax;
    public bool cantBeDispelled;
    public bool isDispelFightEnd;
}
