namespace tarn.home;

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
