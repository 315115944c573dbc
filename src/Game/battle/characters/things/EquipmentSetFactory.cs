/// <summary>The records of sets of equipment.</summary>
public class EquipmentSetFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "套装";
    }

    public override void RegMods() => RegMod("基础套装效果", typeof(EquipmentSetBase), typeof(EquipmentSetBaseCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Translated("setName", "套装名称");
        schema.TranslatedText("des", "套装描述");
        // UnitEquipment.SetSkills yields this skill from two pieces on and still yields it with
        // three, so the skill registered next adds to it and does not replace it.
        schema.Reference("set2SkillId", "两件套技能|空代表没有两件套", nameof(SkillFactory));
        schema.Reference("set3SkillId", "三件套技能|空代表没有三件套", nameof(SkillFactory));
    }
}
