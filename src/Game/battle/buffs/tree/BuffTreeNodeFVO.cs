/// <summary>A buff in a tree, or a sound, and who gets it.</summary>
public class BuffTreeNodeFVO : TreeNodeBase
{
    /// <summary>The name of an <see cref="Enum_Buff.Target"/>.</summary>
    public string targetType = "";

    public FactoryOrder buffId = new();
}
