/// <summary>The record of a cost that stays.</summary>
public class CardBuffLockCostCA : BuffSustainCA
{
    public long lockCost_SN;
}
