/// <summary>The base of rows that form trees; the code that builds the tree sets both fields.</summary>
public class TreeNodeBase
{
    public TreeNodeBase? parent;
    public List<TreeNodeBase> childList = [];
}
