/// <summary>The record of a ban on the leader's card.</summary>
public class BuffBanLeaderCardCA : BuffSustainCA;
