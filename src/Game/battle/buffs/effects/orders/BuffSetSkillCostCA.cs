/// <summary>The record of other costs.</summary>
public class BuffSetSkillCostCA : BuffBaseCA
{
    public List<BuffSetSkillCostFVO> adjustCostList = [];
}
