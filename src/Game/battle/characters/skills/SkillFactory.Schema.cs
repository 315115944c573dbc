using System.Text;
using System.Xml;

public partial class SkillFactory
{
    private const string Active = "主动技能";
    private const string Passive = "被动技能";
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
        RegIdentity();
        RegFields<SkillBaseCA>();
        var all = new ModSchema(this, "");
        RegParameters(all);
        RegAttributes(all);
        RegTags(all);
        new ModSchema(this, Passive).Line(Passive);
        RegFields();
    }

    /// <summary>Nothing to do here: the config editor fills the rows itself.</summary>
    public void AutoFillSkillRateList(XmlElement item) { }

    /// <summary>The parameters of a level that are set.</summary>
    public string ShowDetail(XmlElement row)
    {
        var text = new StringBuilder();
        foreach (var letter in "ABCDEFGHIJTL")
            if (row[$"skillRate{letter}_SN"]?.InnerText is { } value && long.TryParse(value, out var number) && number > 0)
                text.Append(letter).Append('=').Append(value).Append(',');
        return text.ToString();
    }

    public string ShowParamDetail(XmlElement row) =>
        "参数：" + row["param"]?.InnerText + (bool.TryParse(row["isPercent"]?.InnerText, out var isPercent) && isPercent ? "%" : "");

    public string ShowUnitLevel(XmlElement row) => row["level"]?.InnerText ?? "";

    /// <summary>Up to six materials and how many of each.</summary>
    public string MaterialShowDetail(XmlElement row)
    {
        var text = new StringBuilder();
        for (var index = 1; index <= 6; index++)
            if (row[$"itemId{index}"]?.InnerText is { } id and not ("" or "-1"))
                text.Append(row[$"num{index}"]?.InnerText).Append('X').Append(RecordText.NameOf(id, nameof(SourceMaterialFactory))).Append('/');
        return text.ToString();
    }

    private void RegParameters(ModSchema schema)
    {
        schema.Line("技能系数补全按钮----------------");
        schema.Button("补全技能系数|至少有2个参数才能补全,补全方式为等差数列", "autoFill").SetOnEdit(AutoFillSkillRateList);
        schema.List<SkillParamFVO>("skillParamList", "技能系数列表", summary: ShowDetail);
        schema.Exact("skillRateT_SN", "T,用于时间", "0");
        schema.Exact("skillRateL_SN", "L,用于层级", "0");
        foreach (var letter in "ABCDEFGHIJ")
            schema.Exact($"skillRate{letter}_SN", $"系数{letter}>0生效", "0");
        schema.End();
    }

    private void RegAttributes(ModSchema schema)
    {
        schema.Line("角色属性|索引=技能等级-1", "attLine");
        schema.List<SkillUnitAttributeFVO>("attributeList", "修改角色属性", summary: ShowParamDetail);
        RegAttribute("attributeType", "numberType", "value_SN", "");
        RegAttribute("attributeType2", "numberType2", "value2_SN", "2");
        RegAttribute("attributeType3", "numberType3", "value3_SN", "3");
        schema.End();

        void RegAttribute(string attribute, string kind, string value, string number)
        {
            schema.Choice<Enum_Unit.AttributeType>(attribute, "属性类型" + number);
            schema.Choice<Enum_Unit.AttributeNumType>(kind, $"值类型{number}|只有攻防血有百分比，其他都选择值");
            schema.Exact(value, "属性值" + number, "0");
        }
    }

    private static void RegTags(ModSchema schema)
    {
        schema.Line("卡牌显示Tag");
        schema.Reference("tagId", "显示用标签", nameof(TagFactory));
        schema.List<CardTagFVO>("tagFilterList", "筛选标签列表|只显示在匹配的卡牌列表上", "tagId");
        schema.Reference("tagId", "标签", nameof(TagFactory));
        schema.End();
        schema.Choice<Enum_Buff.CheckTagType>("tagFilterType", "检索方式");
    }
}
