/// <summary>The record of a command.</summary>
public class BuffCommandTargetCA : BuffBaseCA
{
    public int commandIndex;
}
