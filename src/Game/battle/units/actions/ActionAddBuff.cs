/// <summary>A buff that comes with an action, and its level.</summary>
public class ActionAddBuff
{
    public int buffId;
    public int level;
}
