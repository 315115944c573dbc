/// <summary>One list of the dispatcher: at most one action for each owner, in order of registration.</summary>
internal sealed class OEFLink
{
    private readonly LinkHead<Action> _link = new();
    private readonly Dictionary<object, LinkNode<Action>> _nodes = new(ReferenceEqualityComparer.Instance);

    public LinkNode<Action>? First => _link.first;

    public LinkNode<Action>? Last => _link.last;

    public IEnumerable<object> Owners => _nodes.Keys;

    /// <summary>An owner that is already listed keeps its first action.</summary>
    public void Add(object target, Action method)
    {
        if (!_nodes.ContainsKey(target))
            _nodes.Add(target, _link.AddLast(method));
    }

    public void Remove(object target)
    {
        if (_nodes.Remove(target, out var node))
            node.isReadyToDestroy = true;
    }

    public object? OwnerOf(LinkNode<Action> node)
    {
        foreach (var (owner, listed) in _nodes)
            if (listed == node)
                return owner;
        return null;
    }

    public void Clear()
    {
        _link.Clear();
        _nodes.Clear();
    }
}
