/// <summary>A tag of a card.</summary>
public class CardTagFVO
{
    [Reference<TagFactory>("标签", "标签")] public FactoryOrder tagId = new();
    [ByScripts] public bool isReverse;
}
