using System.Xml;

/// <summary>The records of how units grow with their level.</summary>
public class GrowthFactory : FactoryBase
{
    private const string Basic = "基础成长";
    private const string Tagged = "Tag成长";
    private const string Rates = "基础属性倍率";
    private const int TopLevel = 99;

    public override void Init()
    {
        base.Init();
        nameCN = "成长";
    }

    public override void RegMods()
    {
        RegMod(Basic, typeof(Growth), typeof(GrowthCA));
        RegMod(Tagged, typeof(GrowthTag), typeof(GrowthTagCA));
        RegMod(Rates, typeof(GrowthAttributeMulti), typeof(GrowthAttributeMultiCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        RegLevels(new ModSchema(this, Basic));
        var tagged = new ModSchema(this, Tagged);
        tagged.Word("tag", "修正Tag");
        tagged.List<GrowthTagFVO>("growthTagList", "等级成长表，index代表等级", "numSN");
        tagged.Exact("numSN", "数值", "0");
        tagged.End();
        var rates = new ModSchema(this, Rates);
        rates.List<GrowthMultiFVO>("multiList", "属性倍率调整，index代表等级", "hpMulti_SN#defMulti_SN#atkMulty_SN");
        rates.Exact("hpMulti_SN", "血量倍率", "1");
        rates.Exact("defMulti_SN", "防御倍率", "1");
        rates.Exact("atkMulty_SN", "攻击倍率", "1");
        rates.End();
    }

    /// <summary>Shows in the config editor what the highest level will have gained.</summary>
    public void CountProperty(XmlElement item)
    {
        Show("showHp", "血量成长：", "gHp_SN");
        Show("showDef", "防御成长：", "gDef_SN");
        Show("showAtk", "攻击成长：", "gAtk_SN");

        void Show(string line, string label, string column)
        {
            long.TryParse(item[column]?.InnerText, out var valueSN);
            GetMod(Basic)!.GetPrimaryPropertyVO(line)!.des = label + (double)valueSN / SafeMath.safeNumberTime * TopLevel;
        }
    }

    private void RegLevels(ModSchema schema)
    {
        schema.Exact("gHp_SN", "血量成长", "0").SetOnEdit(CountProperty);
        schema.Exact("gDef_SN", "防御成长", "0").SetOnEdit(CountProperty);
        schema.Exact("gAtk_SN", "攻击成长", "0").SetOnEdit(CountProperty);
        schema.Button("计算99级属性").SetOnEdit(CountProperty);
        schema.Line("血量成长", "showHp");
        schema.Line("防御成长", "showDef");
        schema.Line("攻击成长", "showAtk");
    }
}
