namespace Simple.BehaviorTree;

/// <summary>Running nodes, each above the parent that waits for it, and the conditions watched for an interruption.</summary>
public class RunStack
{
    public Stack<int> Nodes { get; } = new();

    public List<Conditional> Watched { get; } = [];

    public static void Put(RunStack stack)
    {
        foreach (var condition in stack.Watched)
            condition.IsInterrupting = false;
        stack.Watched.Clear();
        stack.Nodes.Clear();
        TypePool<RunStack>.Put(stack);
    }

    public void Watch(Conditional condition)
    {
        // A repeated condition may still be watched from its last round.
        if (condition.IsInterrupting)
            return;
        condition.IsInterrupting = true;
        Watched.Add(condition);
    }

    /// <summary>Stops watching a node and its children.</summary>
    public void Forget(int idx)
    {
        while (Watched.Count > 0 && (Watched[^1].Idx == idx || Watched[^1].ParentIdx == idx))
        {
            Watched[^1].IsInterrupting = false;
            Watched.RemoveAt(Watched.Count - 1);
        }
    }
}
