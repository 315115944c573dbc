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
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Translated("name", "名称");
        all.Picture("iconPath", "技能图标素材", "96|96");
        RegTexts(all);
        RegParameters(all);
        RegAttributes(all);
        RegTags(all);
        RegPassive();
        RegActive(new ModSchema(this, Active));
        RegRolled(new ModSchema(this, Rolled));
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

    /// <summary>The list of attributes that are only shown, as talents have it too.</summary>
    internal static void RegShownAttributes(ModSchema schema, string label)
    {
        schema.List<SkillAttributeDetailFVO>("attriDetialList", label, "tagId#num");
        schema.Reference("tagId", "描述", nameof(TagFactory), "技能属性");
        schema.Number("num", "数值", "0");
        schema.End();
    }

    private static void RegTexts(ModSchema schema)
    {
        schema.Line("技能描述");
        RegShownAttributes(schema, "显示用属性");
        schema.Line("注意：参数替换符 #r");
        schema.Text("tempdescription", "替换前描述|(在这里做修改!!)");
        schema.TranslatedText("description", "(勿改)正式预览");
        schema.Line("技能升级描述");
        schema.TranslatedText("levelUpDescription", "技能升级描述");
        schema.Line("技能详细数值描述");
        schema.Text("tempdetailDescription", "替换前详细描述|带数值百分比");
        schema.TranslatedText("detailDescription", "(勿改)详细描述|带数值百分比");
    }

    private void RegParameters(ModSchema schema)
    {
        schema.List<SkillBaseFVO>("desParamList", "参数配置", summary: ShowParamDetail);
        schema.Word("param", "参数");
        schema.Flag("isPercent", "百分比", "false");
        schema.End();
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

    private void RegPassive()
    {
        new ModSchema(this, Passive).Line(Passive);
        new ModSchema(this, $"{Passive},{Rolled}").Reference("buffId", "buff树", nameof(BuffFactory), "BUFF树");
    }

    private static void RegActive(ModSchema schema)
    {
        schema.Line(Active);
        schema.Reference("cardID", "卡牌", nameof(CardFactory));
        schema.Line("队长卡设置");
        schema.Reference("leaderCardEnableBuffId", "充能完毕触发|队长卡充能完毕，队长触发Buff", nameof(BuffFactory));
        schema.List<LeaderCardConditionFVO>("leaderCardConditionList", "队长卡触发条件", "leaderCardConditionFO");
        schema.Reference("leaderCardConditionFO", "触发条件", nameof(LeaderCardConditionFactory));
        schema.End();
        schema.TranslatedText("templeaderCardConditionDesc", "队长技条件替换前|(在这里做修改!!)");
        schema.TranslatedText("leaderCardConditionDesc", "(勿改)队长技条件描述");
    }

    private static void RegRolled(ModSchema schema)
    {
        schema.Line(Rolled);
        schema.Exact("maxAttrSN", "最大值", "0");
        schema.Exact("minAttrSN", "最小值", "0");
        schema.Exact("digitSN", "精度", "0.01");
        schema.Flag("isBaseAttr", "基础属性|替换基础属性数值，替换技能中基础属性列表的第一条", "False");
        schema.Word("tagName", "替换buff的Tag|替换Buff中指定属性，用于在Buff中生效");
    }
}
