/// <summary>The ram in front of the first coach.</summary>
public class HomeStrike(HomeStrikeCA ca) : HomeWeapon(ca)
{
    public new HomeStrikeCA ca => (HomeStrikeCA)base.ca;

    /// <summary>Which of the player's rams it is.</summary>
    public string Uid { get; private set; } = "";

    public void SetUid(string strikeUid) => Uid = strikeUid;
}

/// <summary>A ram.</summary>
public class HomeStrikeCA : HomeWeaponCA
{
    public int hp;
    public int power;
    public int hpLoss;
    public int fixCoin;

    /// <summary>What it can hit.</summary>
    public List<StrikeTagFVO> hitEventType = [];
}

/// <summary>A kind of foe that a ram can hit.</summary>
public class StrikeTagFVO
{
    public FactoryOrder id = new();
}
