/// <summary>A shop.</summary>
public class Store(StoreCA ca) : Product(ca)
{
    public new StoreCA ca => (StoreCA)base.ca;
}

/// <summary>Something on sale.</summary>
public class Commodity(CommodityCA ca) : Product(ca)
{
    public new CommodityCA ca => (CommodityCA)base.ca;
}

/// <summary>Something that shops take back.</summary>
public class RecycledGoods(RecycledGoodsCA ca) : Product(ca)
{
    public new RecycledGoodsCA ca => (RecycledGoodsCA)base.ca;
}

/// <summary>A month's gifts.</summary>
public class DailySignin(DailySigninCA ca) : Product(ca)
{
    public new DailySigninCA ca => (DailySigninCA)base.ca;
}

/// <summary>The gifts of a festival.</summary>
public class ActiveSignin(ActiveSigninCA ca) : Product(ca)
{
    public new ActiveSigninCA ca => (ActiveSigninCA)base.ca;
}
