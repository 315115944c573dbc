namespace Simple.BehaviorTree;

/// <summary>A declared value, or a node's way to one.</summary>
[JsonCanInherit]
public abstract class ValueBase
{
    public static readonly string[] RegionTypeName = ["常量", "树变量", "全局变量"];

    public string name = "";
    public enValueRegion region;
    public enValueType type = enValueType.max;

    private Node? curNode;

    /// <summary>The node that reads now; none outside of a read.</summary>
    public Node? CurNode { get => curNode; protected set => curNode = value; }
}
