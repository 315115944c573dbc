/// <summary>The record of a condition that never charges by itself: only buffs and lessons can.</summary>
public class LeaderCardConditionBanCA : LeaderCardConditionBaseCA;
