/*
 * Registers three kinds of growth record and gives the basic one a preview of its gains over 99
 * levels. RegMods has to run before RegProperties, which looks up the basic mod by name. An edit
 * of a growth field or a press of the button calls CountProperty, which writes the results into
 * the labels of three display lines.
 */
using System.Xml;

/// <summary>The records of how units grow with their level.</summary>
public class GrowthFactory : FactoryBase
{
    private const string Basic = "基础成长";
    private const string Tagged = "Tag成长";
    private const string Rates = "基础属性倍率";
    private const int TopLevel = 99;

    internal override bool IsForBattle => true;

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
        foreach (var growth in new[] { nameof(GrowthCA.gHp_SN), nameof(GrowthCA.gDef_SN), nameof(GrowthCA.gAtk_SN) })
            GetMod(Basic)!.GetPrimaryPropertyVO(growth)!.SetOnEdit(CountProperty);
        var schema = new ModSchema(this, Basic);
        schema.Button("计算99级属性").SetOnEdit(CountProperty);
        // CountProperty finds these lines by name, so the names must match those it passes to
        // Show.
        schema.Line("血量成长", "showHp");
        schema.Line("防御成长", "showDef");
        schema.Line("攻击成长", "showAtk");
    }

    /// <summary>Calculates the gains up to the maximum level, for the config editor.</summary>
    public void CountProperty(XmlElement item)
    {
        Show("showHp", "血量成长：", "gHp_SN");
        Show("showDef", "防御成长：", "gDef_SN");
        Show("showAtk", "攻击成长：", "gAtk_SN");

        void Show(string line, string label, string column)
        {
            // A missing or unreadable column leaves zero here, so the line shows 0 instead of
            // failing.
            long.TryParse(item[column]?.InnerText, out var valueSN);
            // The cast keeps the fraction: at a scale of 10000, 25000 gives 2.5 * 99 = 247.5.
            GetMod(Basic)!.GetPrimaryPropertyVO(line)!.des = label + (double)valueSN / SafeMath.safeNumberTime * TopLevel;
        }
    }
}
