/// <summary>What a shop sells and when it gets new goods.</summary>
public class StoreCA : CABase
{
    [Translated("名称")] public string storeName = "";
    [Obsolete, Property("是否有解锁条件")] public bool unlockConditions;
    [Obsolete, Reference("条件", "StoreConditionFactory")] public FactoryOrder conditions = new();
    [Obsolete, Property("最大商品数量")] public int maxShopNum;
    [Obsolete, Property("是否自动刷新")] public bool autoRefresh;

    [Summary(typeof(StoreFactory), nameof(StoreFactory.RefreshTimeDetail))]
    [Obsolete, Property("刷新时间")] public List<ShopRefreshTimeFVO> refreshTimeList = [];

    /// <summary>The price of refreshing the goods early.</summary>
    [Obsolete, Property("刷新消耗货币列表", Columns = "moneyID#moneyNum")] public List<MoneyListFVO> moneyList = [];

    [Obsolete, Property("免费刷新次数")] public int freeRefreshNum;
}

/// <summary>Goods with their price.</summary>
public class CommodityCA : CABase
{
    [Translated("名称")] public string commodityName = "";
    [Picture("视图", "80|80")] public string commodityView = "";
    [Obsolete, Choice<Enum_Item.ItemQuality>("品质")] public string quality = nameof(Enum_Item.ItemQuality.White);
    [Property("道具", Columns = "id#num")] public List<CommodityItemFVO> commodityItemList = [];
    [Property("商品数量")] public int commodityNum;
    [ByFactory] public List<MoneyListFVO> moneyList = [];
    [Obsolete, Picture("货币视图", "80|80")] public string monetaryView = "";
    [Obsolete, Property("折扣变量")] public int discountVariable;

    /// <summary>Whether a player may buy only a limited number.</summary>
    [Property("是否限购")] public bool purchase;

    [Property("限购数量")] public int purchaseNum;
    [Property("是否首购赠送")] public bool firstGifts = true;
    [Property("首次赠送数量")] public int firstGiftsNum;
    [Text("功能描述文字")] public string commodityFunction = "";
}

/// <summary>Something that shops pay for.</summary>
public class RecycledGoodsCA : CABase
{
    [Translated("名称")] public string commodityName = "";
    [Picture("视图", "80|80")] public string commodityView = "";
    [Obsolete, Choice<Enum_Item.ItemQuality>("品质")] public string quality = nameof(Enum_Item.ItemQuality.White);
    [Reference("回收道具", CommodityFactory.Recyclable)] public FactoryOrder recycleItem = new();
    [Property("商品数量")] public int commodityNum;
    [ByFactory] public List<MoneyListFVO> recycleMoneyList = [];
    [Obsolete, Picture("货币视图", "80|80")] public string monetaryView = "";
    [Obsolete, Property("折扣变量")] public int discountVariable;
}

/// <summary>Gifts, one for each day.</summary>
public class SigninCA : CABase
{
    [Summary(typeof(SigninFactory), nameof(SigninFactory.ShowActiveDetail))]
    [Property("签到奖励")] public List<SigninFVO> SigninAwardList = [];
}

/// <summary>The gifts of a month.</summary>
public class DailySigninCA : SigninCA
{
    [Obsolete, Translated("签到主题")] public string signInTitle = "请输入";
    [Obsolete, Property("年份")] public int year;
    [Obsolete, Property("月份")] public int month;
}

/// <summary>The gifts of a festival.</summary>
public class ActiveSigninCA : SigninCA
{
    [Obsolete, Translated("签到标题")] public string dailysignInTitle = "请输入";
    [Obsolete, Property("总天数")] public int totalDays;
    [Obsolete, Property("开始时间")] public string startTime = "请输入";
    [Obsolete, Property("结束时间")] public string endTime = "请输入";
    [Obsolete, Picture("背景图", "150|150")] public string bgPic = "";
    [Obsolete, Property("常驻签到")] public bool isResident = true;
}

/// <summary>A time of day, as text.</summary>
public class ShopRefreshTimeFVO
{
    [Obsolete, Property("刷新时间")] public string refreshTime = "";
}

/// <summary>A part of a price.</summary>
public class MoneyListFVO
{
    [Reference<ItemFactory>("刷新消耗货币ID", ExportName = "id")] public FactoryOrder moneyID = new();
    [Property("消耗货币价格", ExportName = "num")] public int moneyNum;
    [ByFactory] public FactoryOrder correspondPrice = new();
}

/// <summary>A thing and how many of it.</summary>
public class CommodityItemFVO
{
    [Reference("道具id", CommodityFactory.Recyclable + "#FridgeItemFactory")] public FactoryOrder id = new();
    [Property("道具数量")] public int num;
}

/// <summary>A shop that may appear, and its weight.</summary>
public class ShopListFVO
{
    public FactoryOrder shopID = new();
    public int shopWeight;
}

/// <summary>The gift of a day.</summary>
public class SigninFVO : NoticeFVO
{
    [Reference<ListFactory>("物品id", ExportName = "id")] public FactoryOrder itemid = new();
    [Picture("印章图案", "150|150")] public string sealPic = "";
    [RegisteredByScripts] public int num;
}
