/// <summary>The records of the figures that the player can have in the arena.</summary>
public class AdvCharacterFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险人物";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("基础", null, typeof(AdvCharacterCA));
        RegMod("人物", typeof(AdvPlayerProduct), typeof(AdvPlayerCA));
    }
}
