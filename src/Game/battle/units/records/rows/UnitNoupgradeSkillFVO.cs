/// <summary>A skill that never levels up.</summary>
public class UnitNoupgradeSkillFVO
{
    public FactoryOrder skillId = new();
}
