/// <summary>A buff for everybody whom an action hits.</summary>
public class UnitActionHitBuffVO
{
    public FactoryOrder buffId = new();
}
