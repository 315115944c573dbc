/// <summary>The record of a condition that follows the energy.</summary>
public class LeaderCardConditionAdjustCostCA : LeaderCardConditionBaseCA;
