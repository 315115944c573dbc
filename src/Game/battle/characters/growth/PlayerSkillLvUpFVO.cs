/// <summary>What the levels of a character's skills cost.</summary>
public class PlayerSkillLvUpFVO
{
    public FactoryOrder id = new();
}
