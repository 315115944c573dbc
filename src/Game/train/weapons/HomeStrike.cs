/// <summary>The ram in front of the first coach.</summary>
public class HomeStrike(HomeStrikeCA ca) : HomeWeapon(ca)
{
    public new HomeStrikeCA ca => (HomeStrikeCA)base.ca;

    /// <summary>The unique id of the ram.</summary>
    public string Uid { get; private set; } = "";

    public void SetUid(string strikeUid) => Uid = strikeUid;
}

/// <summary>A ram.</summary>
public class HomeStrikeCA : HomeWeaponCA
{
    [Property("撞角耐久")] public int hp;
    [Property("撞角撞击力")] public int power;
    [Property("每次撞击损失耐久")] public int hpLoss;
    [Obsolete, Property("维修所需金币")] public int fixCoin;

    /// <summary>The kinds of foes that it can hit.</summary>
    [Property("可撞击敌人类型", Columns = "id")] public List<StrikeTagFVO> hitEventType = [];
}

/// <summary>A kind of foe that a ram can hit.</summary>
public class StrikeTagFVO
{
    [Reference<TagFactory>("标签")] public FactoryOrder id = new();
}
