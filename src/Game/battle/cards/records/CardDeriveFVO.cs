/// <summary>A skill whose card comes from this one.</summary>
public class CardDeriveFVO
{
    public FactoryOrder SkillId = new();
}
