/// <summary>The record of a potential: its levels and what they bring.</summary>
public class VelocrestCA : CABase
{
    public int maxLevel;
    public FactoryOrder growthId = new();
    public List<VelocrestSkillFVO> skillList = [];
    public List<ExpConfigFVO> expList = [];
}
