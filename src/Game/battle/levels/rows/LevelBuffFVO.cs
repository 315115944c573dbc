/// <summary>A buff that a battle counts.</summary>
public class LevelBuffFVO
{
    public FactoryOrder buffId = new();
}
