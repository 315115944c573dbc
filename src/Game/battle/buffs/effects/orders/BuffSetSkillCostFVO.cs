/// <summary>A card, and how much more it costs.</summary>
public class BuffSetSkillCostFVO
{
    public FactoryOrder cardId = new();
    public long cost_SN;
}
