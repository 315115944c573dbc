/// <summary>Iterates over lists of buffs without allocating. Buffs that are added to the end meanwhile are included.</summary>
public struct BuffWalk(LinkHead<BuffSustain>? link, bool isLiveOnly, LinkHead<BuffSustain>? nextLink = null)
{
    private LinkNode<BuffSustain>? _next = link?.first;
    private LinkNode<BuffSustain>? _node;

    public readonly BuffSustain Current => _node!.item!;

    public readonly BuffWalk GetEnumerator() => this;

    public bool MoveNext()
    {
        // The successor is read late: what the last buff did may have changed it.
        if (_node is not null)
            _next = _node.next;
        SkipOthers();
        if (_next is null && nextLink is not null)
        {
            _next = nextLink.first;
            nextLink = null;
            SkipOthers();
        }
        _node = _next;
        return _node is not null;
    }

    private void SkipOthers()
    {
        while (_next is { item: var buff } && (buff is null || isLiveOnly && buff.IsGone))
            _next = _next.next;
    }
}
