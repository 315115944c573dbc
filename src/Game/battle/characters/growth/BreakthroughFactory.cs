using System.Xml;

/// <summary>The records of breakthroughs.</summary>
public class BreakthroughFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "觉醒";
    }

    public override void RegMods() => RegMod("基础突破", typeof(Breakthrough), typeof(BreakthroughCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Translated("name", "名称");
        schema.Picture("path", "图标路径", "96|96");
        SkillFactory.RegShownAttributes(schema, "显示用属性");
        GrowthSchema.RegAttributes<BreakthroughAttributeFVO>(schema);
        GrowthSchema.RegMaterials<BreakthroughMaterialFVO>(schema, "道具", nameof(SourceMaterialFactory));
        schema.List<BreakthroughSkillFVO>("skillList", "技能列表", "skillId");
        schema.Reference("skillId", "技能", nameof(SkillFactory), "被动技能");
        schema.End();
        schema.TranslatedText("tempdesc", "描述|替换前");
        schema.TranslatedText("desc", "预览描述|正式版预览");
        GrowthSchema.RegChanges(schema);
    }

    public string MaterialShowDetail(XmlElement row) => GrowthSchema.MaterialShowDetail(row);
}
