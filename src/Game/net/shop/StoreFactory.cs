/// <summary>The records of shops.</summary>
public class StoreFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "商店";
    }

    public override void RegMods() => RegMod("商店", typeof(Store), typeof(StoreCA));

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, "");
        schema.Translated("storeName", "名称");
        schema.Flag("unlockConditions", "是否有解锁条件", "false");
        schema.Reference("conditions", "条件", "StoreConditionFactory");

        var store = new ModSchema(this, "商店");
        store.Whole("maxShopNum", "最大商品数量", "0");
        store.Flag("autoRefresh", "是否自动刷新", "false");
        store.List<ShopRefreshTimeFVO>("refreshTimeList", "刷新时间", summary: RefreshTimeDetail);
        store.Word("refreshTime", "刷新时间");
        store.End();
        store.List<MoneyListFVO>("moneyList", "刷新消耗货币列表", "moneyID#moneyNum");
        store.Reference("moneyID", "刷新消耗货币ID", "ItemFactory").SetPythonName("id");
        store.Whole("moneyNum", "消耗货币价格", "0").SetPythonName("num");
        store.End();
        store.Whole("freeRefreshNum", "免费刷新次数", "0");
    }

    private static string RefreshTimeDetail(System.Xml.XmlElement row) => row["refreshTime"]?.InnerText ?? "";
}
