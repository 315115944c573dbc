/*
 * Registers the mod for lists of skills and builds the line that sums up one row of
 * SkillListCA.skillList.
 */
using System.Xml;

/// <summary>The records of lists of skills, from which screens choose.</summary>
public class SkillListFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "技能列表";
    }

    public override void RegMods() => RegMod("技能列表", typeof(SkillList), typeof(SkillListCA));

    public string SkillShowDetail(XmlElement row)
    {
        // The id may be an attribute or a child element, but the weight below comes only from a
        // child element.
        var id = row.HasAttribute("id") ? row.GetAttribute("id") : row["id"]?.InnerText;
        return string.IsNullOrEmpty(id) ? "未配置" : $"{row["weight"]?.InnerText} {RecordText.NameOf(id, nameof(SkillFactory))}";
    }
}
