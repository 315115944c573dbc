/// <summary>The record of other costs for cards by their cost.</summary>
public class BuffAdjustHandCostByCostCA : BuffAdjustHandCostCA
{
    public long target_Cost_SN;
    public string condition = "";
}
