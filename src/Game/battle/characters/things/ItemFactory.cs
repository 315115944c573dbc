/*
 * Registers plain and useable items with their records, and turns XML rows into short texts for
 * display. RegProperties adds only the view, through RegView, which SourceMaterialFactory calls as
 * well. The detail methods take one row each and get names through RecordText.
 */
using System.Xml;

/// <summary>The records of items.</summary>
public class ItemFactory : FactoryBase
{
    /// <summary>
    /// Names the factories, separated by #, whose records UseableItemExchangeFVO.itemId may refer
    /// to.
    /// </summary>
    internal const string Gifts =
        "ItemFactory#SourceMaterialFactory#EquipmentFactory#UnitFactory#HomeFurnitureFactory#HomeWeaponFactory#HomeGoodsFactory#HomeCreatureFactory#PetFactory";

    public override void Init()
    {
        base.Init();
        nameCN = "道具";
        _memoryPoolCapacityEach = 20;
        _memoryPoolCapacityTotal = 200;
    }

    public override void RegMods()
    {
        RegMod("基础道具", typeof(Item), typeof(ItemCA));
        RegMod("可使用道具", typeof(UseableItem), typeof(UseableItemCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        RegView(this);
    }

    /// <summary>Registers the property for an item's look. Equipment lacks it, although its records derive from items.</summary>
    internal static void RegView(FactoryBase factory) =>
        new ModSchema(factory, "", after: nameof(ItemCA.name)).Reference(nameof(ItemCA.viewId), "视图", nameof(ItemViewFactory));

    public string ExchangeShowDetail(XmlElement row)
    {
        if (!int.TryParse(row["itemId"]?.InnerText, out var id))
            return "未配置。";
        var factory = DataManager.Current.GetFactoryNameById(id);
        // An id without a factory leaves the name out, so a num of 3 shows as "3*".
        return $"{row["num"]?.InnerText}*{(factory == "" ? "" : RecordText.NameOf(id.ToString(), factory))}";
    }

    /// <summary>
    /// The converter scales whole numbers by 100, so "5" becomes 500; int.Parse throws on text such
    /// as "1.5".
    /// </summary>
    public string EquipmentAttributeShowDetail(XmlElement row) => VelocrestFactory.AttributeText(row, text => int.Parse(text) * 100);

    public string EquipmentSkillShowDetail(XmlElement row) => RecordText.NameOf(row, "skillId", nameof(SkillFactory), "未配置");
}
