/// <summary>A tag that shows over whoever gets a buff.</summary>
public class BattleTagFVO
{
    public FactoryOrder tagId = new();
}
