namespace tarn.home;

/// <summary>A line that is being said.</summary>
public class HomeChatContent(HomeChatContentCA ca) : Product(ca)
{
    public new HomeChatContentCA ca => (HomeChatContentCA)base.ca;
}

/// <summary>One thing to say in the coaches.</summary>
public class HomeChatContentCA : CABase
{
    [TranslatedText("聊天内容")] public string words = "";
    [Property("聊天内容显示时间")] public double chatTime;
    [Property("表情名称")] public string faceName = "";
    [Property("表情时间")] public double faceTime;
    [Property("气泡表情名称")] public string emojiName = "";
    [Property("气泡表情时间")] public double emojiTime;
    [Property("动作")] public string actionName = "";
    [Property("动作时间")] public double actionTime = -1;

    /// <summary>The pause before the next line.</summary>
    [Property("这段对话剩余等待时间")] public double waitTime;
}
