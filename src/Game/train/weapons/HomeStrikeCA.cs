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
