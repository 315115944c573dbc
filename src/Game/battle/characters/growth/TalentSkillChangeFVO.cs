/// <summary>A skill of a card, and the one that replaces it.</summary>
public class TalentSkillChangeFVO
{
    public FactoryOrder oldSkillId = new();
    public FactoryOrder newSkillId = new();
}
