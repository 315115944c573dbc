/// <summary>The record of a condition that counts how often the hand is thrown away.</summary>
public class LeaderCardConditionPressDiscardBtnCA : LeaderCardConditionBaseCA;
