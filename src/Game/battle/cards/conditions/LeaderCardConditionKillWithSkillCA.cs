/// <summary>The record of a condition that counts those whom the skills of one of the player's crew kill.</summary>
public class LeaderCardConditionKillWithSkillCA : LeaderCardConditionBaseCA
{
    public FactoryOrder buffOwnerId = new();
    public bool OnlyEnemy;
}
