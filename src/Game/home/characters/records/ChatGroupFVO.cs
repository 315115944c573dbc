namespace tarn.home;

/// <summary>A chat that somebody may begin.</summary>
public class ChatGroupFVO
{
    public FactoryOrder id = new();
    public int weight;
}
