namespace tarn.home;

/// <summary>Who must take part in a chat, and as which talker.</summary>
public class HomeChatSpecifyFVO
{
    public FactoryOrder id = new();
    public int origin;
}
