/// <summary>One account level.</summary>
public class ExpConfigFVO
{
    [Property("升到下级经验")] public int levelUpExp;
    [Obsolete, Property("升下级获得体力")] public int levelUpEnergy;
    [Obsolete, Property("体力上限")] public int EnergyMax;
    [Obsolete, Property("升下级减少疲劳值")] public int reduceHomeEnergy = 100;
    [Obsolete, Property("疲劳值上限")] public int homeEnergyMax = 300;
}
