namespace tarn.home;

/// <summary>A line that is being said.</summary>
public class HomeChatContent(HomeChatContentCA ca) : Product(ca)
{
    public new HomeChatContentCA ca => (HomeChatContentCA)base.ca;
}
