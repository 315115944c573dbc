/// <summary>The record of a condition that counts how often foes are stunned.</summary>
public class LeaderCardConditionAddStunTimeCA : LeaderCardConditionBaseCA;
