/// <summary>What a shop sells and when it gets new goods.</summary>
public class StoreCA : CABase
{
    [Translated("名称")] public string storeName = "";
    [Property("是否有解锁条件")] public bool unlockConditions;
    [Reference("条件", "StoreConditionFactory")] public FactoryOrder conditions = new();
    [Property("最大商品数量")] public int maxShopNum;
    [Property("是否自动刷新")] public bool autoRefresh;

    [Summary(typeof(StoreFactory), nameof(StoreFactory.RefreshTimeDetail))]
    [Property("刷新时间")] public List<ShopRefreshTimeFVO> refreshTimeList = [];

    /// <summary>The price of new goods before their time.</summary>
    [Property("刷新消耗货币列表", Columns = "moneyID#moneyNum")] public List<MoneyListFVO> moneyList = [];

    [Property("免费刷新次数")] public int freeRefreshNum;
}

/// <summary>Goods with their price.</summary>
public class CommodityCA : CABase
{
    public string commodityName = "";
    public string commodityView = "";
    public List<CommodityItemFVO> commodityItemList = [];
    public int commodityNum;
    public List<MoneyListFVO> moneyList = [];
    public string monetaryView = "";
    public int discountVariable;

    /// <summary>A player may buy only so many.</summary>
    public bool purchase;

    public int purchaseNum;
    public bool firstGifts = true;
    public int firstGiftsNum;
    public string commodityFunction = "";
}

/// <summary>Something that shops pay for.</summary>
public class RecycledGoodsCA : CABase
{
    public string commodityName = "";
    public string commodityView = "";
    public FactoryOrder recycleItem = new();
    public int commodityNum;
    public List<MoneyListFVO> recycleMoneyList = [];
    public string monetaryView = "";
    public int discountVariable;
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
    [Property("年份")] public int year;
    [Property("月份")] public int month;
}

/// <summary>The gifts of a festival.</summary>
public class ActiveSigninCA : SigninCA
{
    [Property("总天数")] public int totalDays;
    [Property("开始时间")] public string startTime = "请输入";
    [Property("结束时间")] public string endTime = "请输入";
    [Picture("背景图", "150|150")] public string bgPic = "";
    [Property("常驻签到")] public bool isResident = true;
}

/// <summary>A time of day, as text.</summary>
public class ShopRefreshTimeFVO
{
    [Property("刷新时间")] public string refreshTime = "";
}

/// <summary>A part of a price.</summary>
public class MoneyListFVO
{
    [Reference<ItemFactory>("刷新消耗货币ID", ExportName = "id")] public FactoryOrder moneyID = new();
    [Property("消耗货币价格", ExportName = "num")] public int moneyNum;
    public FactoryOrder correspondPrice = new();
}

/// <summary>A thing and how many of it.</summary>
public class CommodityItemFVO
{
    public FactoryOrder id = new();
    public int num;
}

/// <summary>A shop that may come, and how often it does.</summary>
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
    public int num;
}
