/// <summary>A skill of the chain, its frame and its reach.</summary>
public class AISkillFVO
{
    public double activeTime;
    public int activeFrame;
    public FactoryOrder actionId = new();
    public long rangeSN;
}
