using System.Xml;

/// <summary>The records of talents.</summary>
public class TalentFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "天赋";
    }

    public override void RegMods() => RegMod("基础天赋", typeof(Talent), typeof(TalentCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Picture("path", "天赋图标路径", "96|96");
        SkillFactory.RegShownAttributes(schema, "显示用属性");
        GrowthSchema.RegAttributes<TalentAttributeFVO>(schema);
        schema.TranslatedText("tempdesc", "天赋描述|替换前");
        schema.TranslatedText("desc", "预览天赋描述|正式版预览");
        schema.Whole("awakeLv", "天赋觉醒条件等级", "0");
        schema.List<TalentSkillFVO>("skillList", "技能列表", summary: SkillShowDetail);
        schema.Reference("skillId", "技能id", nameof(SkillFactory));
        schema.End();
        GrowthSchema.RegChanges(schema);
    }

    public string SkillShowDetail(XmlElement row) => RecordText.NameOf(row, "skillId", nameof(SkillFactory), "未配置");
}
