/// <summary>A branch that shows once a battle of the main line is won.</summary>
public class SubLevelFVO
{
    public FactoryOrder mainLevelId = new();
    public string nodeName = "";
}
