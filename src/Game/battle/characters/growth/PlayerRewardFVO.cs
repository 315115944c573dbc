/// <summary>What a character that one has already turns into.</summary>
public class PlayerRewardFVO
{
    public FactoryOrder id = new();
    public int num;
}
