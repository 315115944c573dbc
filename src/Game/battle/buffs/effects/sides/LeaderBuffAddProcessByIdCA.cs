/// <summary>The record of a charge.</summary>
public class LeaderBuffAddProcessByIdCA : BuffBaseCA
{
    public FactoryOrder leaderId = new();
    public int progress;
}
