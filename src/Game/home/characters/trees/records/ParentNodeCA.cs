namespace Simple.BehaviorTree;

/// <summary>A node record with others below it, in the order of their turns.</summary>
public class ParentNodeCA : NodeCA
{
    public List<NodeCA> children = [];
    public bool expandChild = true;

    public virtual int MaxChildren => int.MaxValue;

    public bool CanAddChild() => MaxChildren > children.Count;

    public override void DoAll(Action<NodeCA> action)
    {
        base.DoAll(action);
        foreach (var child in children)
            child.DoAll(action);
    }

    public override void Clear()
    {
        base.Clear();
        children.Clear();
    }
}
