/*
 * Registers the passive, active and rolled kinds of skill and builds the texts that describe their
 * XML rows. The text methods find columns by name, so renaming a record's field means changing the
 * strings here as well.
 */
using System.Text;
using System.Xml;

public partial class SkillFactory
{
    /// <summary>
    /// BreakthroughSkillFVO names this mod with the same literal text, so change both together.
    /// </summary>
    internal const string Passive = "被动技能";

    private const string Active = "主动技能";
    private const string Rolled = "随机属性技能";

    public override void Init()
    {
        base.Init();
        nameCN = "技能";
        _memoryPoolCapacityEach = 20;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        RegMod(Passive, typeof(SkillPassive), typeof(SkillPassiveCA));
        RegMod(Active, typeof(SkillActive), typeof(SkillActiveCA));
        RegMod(Rolled, typeof(SkillRandomAttribute), typeof(SkillRandomAttributeCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "", after: nameof(SkillBaseCA.desParamList));
        schema.Line("技能系数补全按钮----------------");
        schema.Button("补全技能系数|至少有2个参数才能补全,补全方式为等差数列", "autoFill").SetOnEdit(AutoFillSkillRateList);
    }

    /// <summary>A no-op: the config editor fills the rows itself.</summary>
    public void AutoFillSkillRateList(XmlElement item) { }

    /// <summary>The non-default parameters of a level, as text.</summary>
    public string ShowDetail(XmlElement row)
    {
        var text = new StringBuilder();
        // The letters set the order of the output, with T and L last. Zero, negative, missing and
        // unreadable values are skipped, and the rest appear unscaled: A 5000, B 0 and T 30000
        // give "A=5000,T=30000,".
        foreach (var letter in "ABCDEFGHIJTL")
            if (row[$"skillRate{letter}_SN"]?.InnerText is { } value && long.TryParse(value, out var number) && number > 0)
                text.Append(letter).Append('=').Append(value).Append(',');
        return text.ToString();
    }

    /// <summary>
    /// A missing or malformed isPercent counts as false, so the percent sign needs an explicit
    /// true.
    /// </summary>
    public string ShowParamDetail(XmlElement row) =>
        "参数：" + row["param"]?.InnerText + (bool.TryParse(row["isPercent"]?.InnerText, out var isPercent) && isPercent ? "%" : "");

    public string ShowUnitLevel(XmlElement row) => row["level"]?.InnerText ?? "";

    /// <summary>Up to six materials and their amounts, as text.</summary>
    public string MaterialShowDetail(XmlElement row)
    {
        var text = new StringBuilder();
        // Slot 1 pairs itemId1 with num1, and so on. An empty id or -1 marks an unused slot, which
        // is skipped without ending the loop, so gaps are allowed.
        for (var index = 1; index <= 6; index++)
            if (row[$"itemId{index}"]?.InnerText is { } id and not ("" or "-1"))
                text.Append(row[$"num{index}"]?.InnerText).Append('X').Append(RecordText.NameOf(id, nameof(SourceMaterialFactory))).Append('/');
        return text.ToString();
    }
}
