namespace tarn.home;

/// <summary>A line that is being said.</summary>
public class HomeChatContent(HomeChatContentCA ca) : Product(ca)
{
    public new HomeChatContentCA ca => (HomeChatContentCA)base.ca;
}

/// <summary>One thing to say in the coaches.</summary>
public class HomeChatContentCA : CABase
{
    public string words = "";
    public double chatTime;
    public string emojiName = "";
    public double emojiTime;
    public string faceName = "";
    public double faceTime;
    public string actionName = "";
    public double actionTime;

    /// <summary>How long the next line waits.</summary>
    public double waitTime;
}
