/// <summary>One of the conditions that charge a leader's card.</summary>
public class LeaderCardConditionFVO
{
    public FactoryOrder leaderCardConditionFO = new();
}
