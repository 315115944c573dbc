/// <summary>The record of a condition that counts seconds.</summary>
public class LeaderCardConditionWaitSecondCA : LeaderCardConditionBaseCA;
