/// <summary>The record of levels for another buff.</summary>
public class BuffAddDotLevelCA : BuffBaseCA
{
    public int buffId;
    public int level;
}
