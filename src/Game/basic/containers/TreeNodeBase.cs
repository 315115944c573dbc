/// <summary>The base of rows that form trees; whoever builds the tree fills both.</summary>
public class TreeNodeBase
{
    public TreeNodeBase? parent;
    public List<TreeNodeBase> childList = [];
}
