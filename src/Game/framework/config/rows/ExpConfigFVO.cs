/// <summary>One account level.</summary>
public class ExpConfigFVO
{
    public int levelUpExp;
    public int levelUpEnergy;
    public int EnergyMax;
    public int reduceHomeEnergy;
    public int homeEnergyMax;
}
