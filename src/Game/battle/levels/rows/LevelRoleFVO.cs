/// <summary>One of the crew that a battle brings along.</summary>
public class LevelRoleFVO
{
    public FactoryOrder id = new();
}
