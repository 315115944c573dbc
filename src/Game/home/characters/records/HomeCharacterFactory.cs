namespace tarn.home;

/// <summary>The records of who lives in the coaches.</summary>
public class HomeCharacterFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "家园角色";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("角色", typeof(HomeCharacter), typeof(HomeCharacterCA));
        RegMod("宠物", typeof(HomePet), typeof(HomePetCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        RegList<SpeakFVO>(new(this, "角色"), "speakDefaultList", "默认说话列表", "内容", "HomeChatBubbleFactory", null, false);
    }

    private static void RegList<T>(in ModSchema schema, string key, string label, string what, string factory, string? mod, bool isWeighed, string id = "id")
        where T : class, new()
    {
        schema.List<T>(key, label);
        schema.Reference(id, what, factory, mod);
        schema.End();
    }
}
