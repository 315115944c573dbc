namespace tarn.home;

/// <summary>A line of a chat, and which of the talkers says it.</summary>
public class HomeChatBubbleFVO
{
    public FactoryOrder id = new();
    public int origin;
}
