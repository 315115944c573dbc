/// <summary>A skill that a unit always has.</summary>
public class UnitPassiveSkillFVO
{
    public FactoryOrder skillId = new();
}
