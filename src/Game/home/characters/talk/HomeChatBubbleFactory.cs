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

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Whole("chatNumber", "聊天人数", "2");
        schema.List<HomeChatSpecifyFVO>("chatSpecifyList", "指定聊天角色列表");
        schema.Reference("id", "家园角色工厂", "HomeCharacterFactory");
        schema.Whole("origin", "聊天发起方编号", "1");
        schema.End();
        schema.List<HomeChatBubbleFVO>("chatList", "聊天列表");
        schema.Reference("id", "聊天内容工厂", "HomeChatContentFactory");
        schema.Whole("origin", "聊天发起方编号", "1");
        schema.End();
    }
}
