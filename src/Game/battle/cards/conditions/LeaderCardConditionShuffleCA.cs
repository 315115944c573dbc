/// <summary>The record of a condition that counts how often a deck is shuffled.</summary>
public class LeaderCardConditionShuffleCA : LeaderCardConditionBaseCA;
