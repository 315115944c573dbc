/// <summary>The record of something that charges the leader's card.</summary>
public class LeaderCardConditionBaseCA : CABase
{
    /// <summary>How much progress it takes.</summary>
    public int progressMax;
}
