namespace tarn.home;

/// <summary>A chat, line by line.</summary>
public class HomeChatBubbleCA : CABase
{
    public List<HomeChatBubbleFVO> chatList = [];

    /// <summary>Who has to take part.</summary>
    public List<HomeChatSpecifyFVO> chatSpecifyList = [];
    public int chatNumber;
}
