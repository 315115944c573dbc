/// <summary>The records of goods: those on sale, and those that shops take back.</summary>
public class CommodityFactory : FactoryBase
{
    private const string _baseProperty = "商品,回收品";
    private const string Recyclable =
        "ItemFactory#SourceMaterialFactory#UnitFactory#HomeFurnitureFactory#HomeCharacterFactory#HomeCreatureFactory#EquipmentFactory#PetFactory#HomeCharacterSkinFactory";

    public override void Init()
    {
        base.Init();
        nameCN = "商品";
    }

    public override void RegMods()
    {
        RegMod("商品", typeof(Commodity), typeof(CommodityCA));
        RegMod("回收品", typeof(RecycledGoods), typeof(RecycledGoodsCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var (both, onSale, takenBack) = (new ModSchema(this, _baseProperty), new ModSchema(this, "商品"), new ModSchema(this, "回收品"));
        both.Translated("commodityName", "名称");
        both.Picture("commodityView", "视图", "80|80");
        both.Choice<Enum_Item.ItemQuality>("quality", "品质");

        onSale.List<CommodityItemFVO>("commodityItemList", "道具", "id#num");
        onSale.Reference("id", "道具id", Recyclable + "#FridgeItemFactory");
        onSale.Whole("num", "道具数量", "0");
        onSale.End();
        takenBack.Reference("recycleItem", "回收道具", Recyclable);
        both.Whole("commodityNum", "商品数量", "0");

        onSale.List<MoneyListFVO>("moneyList", "消耗货币列表", "moneyID#moneyNum");
        onSale.Reference("moneyID", "刷新消耗货币ID", "ItemFactory#SourceMaterialFactory#HomeGoodsFactory").SetPythonName("id");
        onSale.Whole("moneyNum", "消耗货币价格", "0").SetPythonName("num");
        onSale.Reference("correspondPrice", "对应价格", "ListFactory");
        onSale.End();
        takenBack.List<MoneyListFVO>("recycleMoneyList", "回收货币列表", "moneyID#moneyNum");
        takenBack.Reference("moneyID", "回收货币类型ID", "ItemFactory#SourceMaterialFactory").SetPythonName("id");
        takenBack.Whole("moneyNum", "回收货币价格", "0").SetPythonName("num");
        takenBack.End();

        both.Picture("monetaryView", "货币视图", "80|80");
        both.Whole("discountVariable", "折扣变量", "0");
        onSale.Flag("purchase", "是否限购", "false");
        onSale.Whole("purchaseNum", "限购数量", "0");
        onSale.Flag("firstGifts", "是否首购赠送", "true");
        onSale.Whole("firstGiftsNum", "首次赠送数量", "0");
        onSale.Text("commodityFunction", "功能描述文字");
    }
}
