/// <summary>The record of a condition that follows the level of one of the leader's buffs.</summary>
public class LeaderCardConditionLeaderBuffLevelCA : LeaderCardConditionBaseCA
{
    public FactoryOrder buffFO = new();
}
