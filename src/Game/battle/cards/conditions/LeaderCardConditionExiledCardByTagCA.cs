/// <summary>The record of a condition that counts cards with certain tags that leave the battle.</summary>
public class LeaderCardConditionExiledCardByTagCA : LeaderCardConditionDiscardCardByTagCA;
