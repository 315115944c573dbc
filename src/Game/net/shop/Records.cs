/// <summary>What a shop sells and when it gets new goods.</summary>
public class StoreCA : CABase
{
    public string storeName = "";
    public bool unlockConditions;
    public FactoryOrder conditions = new();
    public int maxShopNum;
    public bool autoRefresh;
    public List<ShopRefreshTimeFVO> refreshTimeList = [];

    /// <summary>The price of new goods before their time.</summary>
    public List<MoneyListFVO> moneyList = [];

    public int freeRefreshNum;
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
    public bool firstGifts;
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
    public List<SigninFVO> SigninAwardList = [];
}

/// <summary>The gifts of a month.</summary>
public class DailySigninCA : SigninCA
{
    public int year;
    public int month;
}

/// <summary>The gifts of a festival.</summary>
public class ActiveSigninCA : SigninCA
{
    public int totalDays;
    public string startTime = "";
    public string endTime = "";
    public string bgPic = "";
    public bool isResident;
}

/// <summary>A time of day, as text.</summary>
public class ShopRefreshTimeFVO
{
    public string refreshTime = "";
}

/// <summary>A part of a price.</summary>
public class MoneyListFVO
{
    public FactoryOrder moneyID = new();
    public int moneyNum;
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
    public FactoryOrder itemid = new();
    public int num;
    public string sealPic = "";
}
