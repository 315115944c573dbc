/// <summary>The record of a condition that counts what the shields of the side absorb.</summary>
public class LeaderCardConditionAllyShieldAbsorbCA : LeaderCardConditionBaseCA;
