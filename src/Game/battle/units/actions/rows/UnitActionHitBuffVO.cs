/// <summary>A buff for everybody whom an action hits.</summary>
public class UnitActionHitBuffVO
{
    [Reference<BuffFactory>("Buff", "BUFF树")] public FactoryOrder buffId = new();
}
