/// <summary>The record of a condition that counts the energy that cards take.</summary>
public class LeaderCardConditionAddCostCA : LeaderCardConditionBaseCA;
