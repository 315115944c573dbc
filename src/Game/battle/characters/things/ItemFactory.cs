using System.Xml;

/// <summary>The records of things that can be carried.</summary>
public class ItemFactory : FactoryBase
{
    private const string Useable = "可使用道具";

    private const string Gifts =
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
        RegMod(Useable, typeof(UseableItem), typeof(UseableItemCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        ItemSchema.RegName(all);
        ItemSchema.RegView(all);
        ItemSchema.RegRest(all);
        var useable = new ModSchema(this, Useable);
        useable.Choice<Enum_Item.UseType>("useType", "使用类型");
        useable.Whole("numRequired", "使用消耗数量", "1");
        useable.Flag("isBatch", "能够批量使用", "False");
        useable.List<UseableItemExchangeFVO>("exchangeList", "兑换列表", summary: ExchangeShowDetail);
        useable.Reference("itemId", "道具", Gifts);
        useable.Whole("num", "数量", "0");
        useable.Whole("weight", "权重", "0");
        useable.End();
    }

    public string ExchangeShowDetail(XmlElement row)
    {
        if (!int.TryParse(row["itemId"]?.InnerText, out var id))
            return "未配置。";
        var factory = DataManager.Current.GetFactoryNameById(id);
        return $"{row["num"]?.InnerText}*{(factory == "" ? "" : RecordText.NameOf(id.ToString(), factory))}";
    }

    public string EquipmentAttributeShowDetail(XmlElement row) => VelocrestFactory.AttributeText(row, text => int.Parse(text) * 100);

    public string EquipmentSkillShowDetail(XmlElement row) => RecordText.NameOf(row, "skillId", nameof(SkillFactory), "未配置");
}
