/// <summary>A node of a tree of named items.</summary>
public class TreeNode<T>(T data)
{
    public T Data = data;
    public List<TreeNode<T>> Children = [];

    public void AddChild(TreeNode<T> child) => Children.Add(child);

    /// <summary>Adds another node's children; one whose name already exists here is merged if the condition allows.</summary>
    public void Merge(TreeNode<T> other, Func<T, bool> condition, Action<T, T> mergeAction)
    {
        foreach (var child in other.Children)
        {
            if (Children.Find(own => own.Data?.ToString() == child.Data?.ToString()) is { } same && condition(child.Data))
                same.Merge(child, condition, mergeAction);
            else
            {
                Children.Add(child);
                mergeAction(Data, child.Data);
            }
        }
    }
}
