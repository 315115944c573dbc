/// <summary>The record of zones that hurry.</summary>
public class BuffEnvAtOnceCA : BuffBaseCA
{
    public FactoryOrder env = new();
    public int interval;
}
