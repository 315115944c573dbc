/// <summary>An errand that must be under way.</summary>
public class QuestConditionFVO
{
    public FactoryOrder condition = new();
}
