/// <summary>The records of the skill cards that a run offers.</summary>
public class AdvSkillCardFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "大冒险技能";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("AdvSkillCard", null, typeof(AdvSkillCardCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Translated("srcName", "人物名称");
        schema.Translated("name", "技能名称");
        schema.Choice<enQualityType>("quality", "品质");
        schema.Translated("des", "技能描述");
        schema.Number("value1", "参数1", "0");
        schema.Number("value2", "参数2", "0");
        schema.Number("value3", "参数3", "0");
        schema.Word("codeName", "代码名");
        schema.Word("iconUrl", "图标路劲");
        schema.Number("level1", "升级参数1", "0");
        schema.Number("level2", "升级参数2", "0");
        schema.Number("level3", "升级参数3", "0");
        schema.Whole("levelMax", "最大等级", "4");
        schema.Word("itemIcon", "道具图标");
        schema.Reference("resUrl", "资源路径", "AdvEffectFactory");
    }
}
