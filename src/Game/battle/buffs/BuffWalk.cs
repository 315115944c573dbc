/// <summary>Walks lists of buffs in order, without fresh memory. Buffs that join the end on the way are met too.</summary>
public struct BuffWalk(LinkHead<BuffSustain>? link, bool isLiveOnly, LinkHead<BuffSustain>? nextLink = null)
{
    private LinkNode<BuffSustain>? next = link?.first;
    private LinkNode<BuffSustain>? node;

    public readonly BuffSustain Current => node!.item!;

    public readonly BuffWalk GetEnumerator() => this;

    public bool MoveNext()
    {
        // The successor is read late: what the last buff did may have changed it.
        if (node is not null)
            next = node.next;
        SkipOthers();
        if (next is null && nextLink is not null)
        {
            next = nextLink.first;
            nextLink = null;
            SkipOthers();
        }
        node = next;
        return node is not null;
    }

    private void SkipOthers()
    {
        while (next is { item: var buff } && (buff is null || isLiveOnly && buff.IsGone))
            next = next.next;
    }
}
