/// <summary>A buff that a counter watches.</summary>
public class BattleConfigBuffCountFVO
{
    public FactoryOrder buffId = new();
    public FactoryOrder tagId = new();
}
