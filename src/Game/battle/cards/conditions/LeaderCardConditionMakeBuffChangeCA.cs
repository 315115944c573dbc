/// <summary>The record of a condition that counts the levels that the player's crew gives or takes.</summary>
public class LeaderCardConditionMakeBuffChangeCA : LeaderCardConditionBaseCA
{
    public FactoryOrder buffFO = new();
    public bool isPositive;
    public bool isNegative;
    public bool isTimeProg;
    public int progAddNum;
}
