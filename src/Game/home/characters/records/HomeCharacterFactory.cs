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
        var all = new ModSchema(this, "");
        all.Path("resDir", "Q版资源路径");
        all.Word("aiTree", "默认行为树", "test:walk");
        all.Word("trainmanTree", "乘务员行为树", "test:walk");
        all.Word("catchWalk", "被抓动作");
        all.Word("catchTree", "被抓行为树");
        all.Number("moveSpeed", "X轴移动速度", "0.6");
        all.Number("moveSpeedY", "Y轴移动速度", "0.3");
        RegLikings(all);
        all.Line("----------------");
        all.Choice<Enum_Sex>("sex", "性别", nameof(Enum_Sex.Female));
        all.Choice<Enum_SexOrientation>("sexualOrientation", "性取向", nameof(Enum_SexOrientation.NoPreference));
        RegList<ChatGroupFVO>(all, "chatGroupList", "聊天组列表", "聊天组id", "HomeChatBubbleFactory", null, true);
        all.Path("shadowResDir", "阴影资源路径");
        all.Number("shadowScaleX", "阴影缩放X", "0.8");
        all.Number("shadowScaleY", "阴影缩放Y", "0.8");
        all.Translated("noonTimeBegin", "午休开始时间");
        all.Translated("noonTimeEnd", "午休结束时间");
        all.Translated("nightTimeBegin", "晚休开始时间");
        all.Translated("nightTimeEnd", "晚休结束时间");
        RegList<SpeakFVO>(new(this, "角色"), "speakDefaultList", "默认说话列表", "内容", "HomeChatBubbleFactory", null, false);
        RegPet();
    }

    private static void RegLikings(in ModSchema all)
    {
        RegList<CharacterTagFactoryFVO>(all, "characteristicList", "性格标签列表", "性格", "TagFactory", "性格", false);
        RegList<FavoriteCoachFVO>(all, "favoriteCoachList", "喜欢的车厢类型", "车厢类型", "TagFactory", "车厢类型", true, "coachType");
        RegList<FavoriteFurnitureFVO>(all, "favoriteFurnitureList", "喜欢的家具标签", "标签", "TagFactory", "家具", true);
        RegList<FavoriteCharacterFVO>(all, "favoriteCharacterList", "喜欢的角色", "角色", "UnitFactory", null, true);
        RegList<DislikeFurnitureFVO>(all, "dislikeFurniture", "不喜欢的家具标签", "标签", "TagFactory", "家具", true);
        RegList<DislikeCharacterFVO>(all, "dislikeCharacter", "不喜欢的角色", "角色", "UnitFactory", null, true);
    }

    private void RegPet()
    {
        var pet = new ModSchema(this, "宠物");
        var own = new ModSchema(this, "宠物", isExported: false);
        pet.Whole("produceNum", "产生垃圾数量", "1");
        pet.Translated("name", "名字");
        own.Picture("iconPath", "图标", "100|100");
        own.Translated("des", "描述");
        pet.Whole("PetMood", "增加心情", "0");
        pet.Whole("PetFoodInt", "口粮消耗", "0");
        pet.List<FavorabilityFVO>("Favorability", "投喂奖励");
        pet.Reference("id", "解锁道具id", "ItemFactory#SourceMaterialFactory");
        pet.Whole("num", "道具数量", "1");
        pet.Whole("weight", "权重", "10");
        pet.End();
    }

    private static void RegList<T>(in ModSchema schema, string key, string label, string what, string factory, string? mod, bool isWeighed, string id = "id")
        where T : class, new()
    {
        schema.List<T>(key, label);
        schema.Reference(id, what, factory, mod);
        if (isWeighed)
            schema.Whole("weight", "权重", "10");
        schema.End();
    }
}
