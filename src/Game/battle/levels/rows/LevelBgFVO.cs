/// <summary>A background that a battle may have.</summary>
public class LevelBgFVO
{
    public FactoryOrder id = new();
}
