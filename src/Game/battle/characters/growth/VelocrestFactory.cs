/*
 * Declares the potential record and its experience table for the config editor, and turns rows
 * into short texts. In RegProperties, List opens the table and End closes it, so calls that add
 * columns belong between them. AttributeText takes the conversion to percent from its caller, so
 * rows with another scale can use it too.
 */
using System.Globalization;
using System.Xml;

/// <summary>The records of potentials. Nothing uses them yet, so the factory isn't registered.</summary>
public class VelocrestFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "潜能";
    }

    public override void RegMods() => RegMod("基础潜能", typeof(Velocrest), typeof(VelocrestCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.List<ExpConfigFVO>(nameof(VelocrestCA.expList), "经验表", summary: ExpDetail);
        schema.Whole("levelUpExp", "下一级需要的经验值");
        schema.End();
    }

    public string skillShowDetail(XmlElement row) => RecordText.NameOf(row, "skillId", nameof(SkillFactory), "未配置");

    public string ExpDetail(XmlElement row) => row["levelUpExp"]?.InnerText is { Length: > 0 } exp ? "升到下一级经验" + exp : "未配置！";

    /// <summary>
    /// Reads num as a fraction: a Percent row of Atk with 0.25 becomes "Atk:25%".
    /// </summary>
    public string AttributeShowDetail(XmlElement row) => AttributeText(row, text => double.Parse(text, CultureInfo.InvariantCulture) * 100);

    /// <summary>An attribute and its change as text, with shares in percent.</summary>
    internal static string AttributeText(XmlElement row, Func<string, double> percentOf)
    {
        // A missing num counts as empty text; a Percent row then converts "0", while other rows
        // show num unchanged.
        var number = row["num"]?.InnerText ?? "";
        var isPercent = row["numType"]?.InnerText == "Percent";
        return $"{row["attributeType"]?.InnerText}:{(isPercent ? percentOf(number == "" ? "0" : number).ToString(CultureInfo.InvariantCulture) + "%" : number)}";
    }
}
