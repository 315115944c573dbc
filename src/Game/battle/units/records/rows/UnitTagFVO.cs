/// <summary>A tag of a unit, or one that is looked for.</summary>
public class UnitTagFVO
{
    [Reference<TagFactory>("标签")] public FactoryOrder tagId = new();
}
