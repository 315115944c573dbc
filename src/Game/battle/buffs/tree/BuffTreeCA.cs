/// <summary>The record of a tree of buffs.</summary>
public class BuffTreeCA : BuffBaseCA
{
    public BuffTreeNodeFVO? treeRoot;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        Add(handler, treeRoot);
    }

    private static void Add(PreloadHandler handler, BuffTreeNodeFVO? node)
    {
        if (node is null)
            return;
        handler.AddId(node.buffId);
        foreach (var child in node.childList)
            Add(handler, (BuffTreeNodeFVO)child);
    }
}
