/// <summary>The records of goods: those on sale, and those that shops take back.</summary>
public class CommodityFactory : FactoryBase
{
    internal const string Recyclable =
        "ItemFactory#SourceMaterialFactory#UnitFactory#HomeFurnitureFactory#HomeCharacterFactory#HomeCreatureFactory#EquipmentFactory#PetFactory#HomeCharacterSkinFactory";

    private const string OnSale = "商品";
    private const string TakenBack = "回收品";

    public override void Init()
    {
        base.Init();
        nameCN = "商品";
    }

    public override void RegMods()
    {
        RegMod(OnSale, typeof(Commodity), typeof(CommodityCA));
        RegMod(TakenBack, typeof(RecycledGoods), typeof(RecycledGoodsCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        // Stores, goods and goods that are taken back label the same columns differently.
        var price = new ModSchema(this, OnSale, after: nameof(CommodityCA.commodityNum));
        price.List<MoneyListFVO>(nameof(CommodityCA.moneyList), "消耗货币列表", "moneyID#moneyNum");
        price.Reference("moneyID", "刷新消耗货币ID", "ItemFactory#SourceMaterialFactory#HomeGoodsFactory").SetPythonName("id");
        price.Whole("moneyNum", "消耗货币价格", "0").SetPythonName("num");
        price.Reference("correspondPrice", "对应价格", nameof(ListFactory));
        price.End();
        var paid = new ModSchema(this, TakenBack, after: nameof(RecycledGoodsCA.commodityNum));
        paid.List<MoneyListFVO>(nameof(RecycledGoodsCA.recycleMoneyList), "回收货币列表", "moneyID#moneyNum");
        paid.Reference("moneyID", "回收货币类型ID", "ItemFactory#SourceMaterialFactory").SetPythonName("id");
        paid.Whole("moneyNum", "回收货币价格", "0").SetPythonName("num");
        paid.End();
    }
}
