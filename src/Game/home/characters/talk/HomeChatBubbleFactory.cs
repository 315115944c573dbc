namespace tarn.home;

/// <summary>The records of chats.</summary>
public class HomeChatBubbleFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "聊天";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("基础聊天", typeof(HomeChatBubble), typeof(HomeChatBubbleCA));
    }
}
