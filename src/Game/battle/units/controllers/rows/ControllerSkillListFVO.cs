/// <summary>A list from which a foe draws a skill.</summary>
public class ControllerSkillListFVO
{
    public FactoryOrder skillListId = new();
}
