/// <summary>A tag of a unit, or one that is looked for.</summary>
public class UnitTagFVO
{
    public FactoryOrder tagId = new();
}
