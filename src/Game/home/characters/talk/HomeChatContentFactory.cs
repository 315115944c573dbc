namespace tarn.home;

/// <summary>The records of what is said in the coaches.</summary>
public class HomeChatContentFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "聊天内容";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("基础聊天内容", typeof(HomeChatContent), typeof(HomeChatContentCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.TranslatedText("words", "聊天内容");
        schema.Number("chatTime", "聊天内容显示时间", "0");
        schema.Word("faceName", "表情名称");
        schema.Number("faceTime", "表情时间", "0");
        schema.Word("emojiName", "气泡表情名称");
        schema.Number("emojiTime", "气泡表情时间", "0");
        schema.Word("actionName", "动作");
        schema.Number("actionTime", "动作时间", "-1");
        schema.Number("waitTime", "这段对话剩余等待时间", "0");
    }
}
