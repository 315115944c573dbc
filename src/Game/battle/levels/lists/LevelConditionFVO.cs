/// <summary>A battle that must be won first.</summary>
public class LevelConditionFVO
{
    public FactoryOrder condition = new();
}
