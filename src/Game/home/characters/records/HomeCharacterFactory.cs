namespace tarn.home;

/// <summary>The records of the characters in the coaches.</summary>
public class HomeCharacterFactory : FactoryBase
{
    internal const string Person = "角色";

    public override void Init()
    {
        base.Init();
        nameCN = "家园角色";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod(Person, typeof(HomeCharacter), typeof(HomeCharacterCA));
        RegMod("宠物", typeof(HomePet), typeof(HomePetCA));
    }
}
