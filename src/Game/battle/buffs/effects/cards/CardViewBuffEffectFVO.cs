/// <summary>The effect of a level, for common cards and for the leader's.</summary>
public class CardViewBuffEffectFVO
{
    public int level;
    public FactoryOrder effectId = new();
    public FactoryOrder leaderEffectId = new();
}
