namespace tarn.home;

/// <summary>An animal in the coaches.</summary>
public class HomePet(HomePetCA ca) : HomeCharacter(ca);

/// <summary>An animal that lives in the coaches.</summary>
public class HomePetCA : HomeCharacterCA
{
    [Obsolete, Property("产生垃圾数量")] public int produceNum = 1;
    [Translated("名字")] public string name = "";
    [Unexported, Picture("图标", "100|100")] public string iconPath = "";
    [Unexported, Translated("描述")] public string des = "";
    [Obsolete, Property("增加心情")] public int PetMood;
    [Obsolete, Property("口粮消耗")] public int PetFoodInt;
    [Obsolete, Property("投喂奖励")] public List<FavorabilityFVO> Favorability = [];
}

/// <summary>A reward for feeding an animal.</summary>
public class FavorabilityFVO
{
    [Reference("解锁道具id", "ItemFactory#SourceMaterialFactory")] public FactoryOrder id = new();
    [Property("道具数量")] public int num = 1;
    [Property("权重")] public int weight = 10;
}
