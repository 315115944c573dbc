/// <summary>The records of whoever the player may be in the arena.</summary>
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

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Whole("hp", "初始血量", "0");
        all.Whole("speed", "初始移速", "0");
        var people = new ModSchema(this, "人物");
        people.Word("name", "人物名称");
        people.Word("des", "说明");
    }
}
