/// <summary>Iterates over a list of buffs without allocating. Buffs that are added during the iteration are skipped.</summary>
public struct BuffWalk(LinkHead<BuffSustain>? link, bool isLiveOnly, LinkHead<BuffSustain>? nextLink = null)
{
    private readonly LinkNode<BuffSustain>? _first = link?.first;
    private LinkNode<BuffSustain>? _last = link?.last;
    private LinkNode<BuffSustain>? _nextFirst = nextLink?.first;
    private LinkNode<BuffSustain>? _node;

    public readonly BuffSustain Current => _node!.item!;

    public readonly BuffWalk GetEnumerator() => this;

    public bool MoveNext()
    {
        do
        {
            // Read only now, since the last buff may have changed its successor.
            _node = _node is null ? _first : _node == _last ? null : _node.next;
            // The second list only grows at its front.
            if (_node is null)
                (_node, _nextFirst, _last) = (_nextFirst, null, null);
        }
        while (_node is { item: var buff } && (buff is null || isLiveOnly && buff.IsGone));
        return _node is not null;
    }
}
