/// <summary>The record of a condition that counts the steps by which the leader's card is charged.</summary>
public class LeaderCardConditionCardChargeCA : LeaderCardConditionBaseCA;
