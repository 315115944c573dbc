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
}
