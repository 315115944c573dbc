namespace R;

/// <summary>A linked list whose callers keep the nodes, so that any entry can be removed in constant time; spare nodes are pooled.</summary>
public class LinkHead<T> where T : class
{
    public LinkNode<T>? first;
    public LinkNode<T>? last;
    public int count;

    /// <summary>How many spare nodes are pooled at most.</summary>
    public int memoryPoolMax = 100;

    private LinkNode<T>? _memoryPoolNode;
    private int _memoryPoolCount;

    public LinkNode<T> CreateNode(T? item, Action? recycle)
    {
        var node = _memoryPoolNode;
        if (node is null)
            node = new LinkNode<T>();
        else
        {
            _memoryPoolNode = node.next;
            _memoryPoolCount--;
        }
        node.isReadyToDestroy = false;
        node.pre = null;
        node.next = null;
        node.head = this;
        node.item = item;
        node.recycle = recycle;
        return node;
    }

    public LinkNode<T> AddFirst(T? item, Action? recycle = null)
    {
        var node = CreateNode(item, recycle);
        AddFirst(node);
        return node;
    }

    public LinkNode<T> AddLast(T? item, Action? recycle = null)
    {
        var node = CreateNode(item, recycle);
        AddLast(node);
        return node;
    }

    public LinkNode<T> AddByIndex(T? item, Action? recycle, int index)
    {
        var node = CreateNode(item, recycle);
        AddByIndex(node, index);
        return node;
    }

    public void AddFirst(LinkNode<T> node)
    {
        node.head = this;
        if (first is null)
        {
            first = last = node;
            count = 1;
            return;
        }
        node.pre = null;
        node.next = first;
        first.pre = node;
        first = node;
        count++;
    }

    public void AddLast(LinkNode<T> node)
    {
        node.head = this;
        if (last is null)
        {
            first = last = node;
            count = 1;
            return;
        }
        node.next = null;
        node.pre = last;
        last.next = node;
        last = node;
        count++;
    }

    /// <summary>Inserts the node at an index; one beyond the end appends it.</summary>
    public void AddByIndex(LinkNode<T> node, int index)
    {
        if (index == 0)
        {
            AddFirst(node);
            return;
        }
        if (index >= count)
        {
            AddLast(node);
            return;
        }
        var place = NodeAt(index);
        node.head = this;
        node.pre = place.pre;
        node.next = place;
        place.pre!.next = node;
        place.pre = node;
        count++;
    }

    /// <summary>Removes a node of this list without running its recycle action.</summary>
    public void Remove(LinkNode<T> node, bool isIntoMemoryPool)
    {
        if (count <= 1)
            first = last = null;
        else if (node == first)
        {
            first = node.next;
            first!.pre = null;
        }
        else if (node == last)
        {
            last = node.pre;
            last!.next = null;
        }
        else
        {
            node.pre!.next = node.next;
            node.next!.pre = node.pre;
        }
        node.pre = null;
        node.next = null;
        count--;
        if (isIntoMemoryPool)
            Pool(node);
    }

    public LinkNode<T>? RemoveFirst(bool intoMemoryPool)
    {
        var node = first;
        if (node is not null)
            Remove(node, intoMemoryPool);
        return node;
    }

    public LinkNode<T>? RemoveLast(bool intoMemoryPool)
    {
        var node = last;
        if (node is not null)
            Remove(node, intoMemoryPool);
        return node;
    }

    public void RemoveAllNodesBefore(LinkNode<T> kept)
    {
        for (var node = kept.pre; node is not null; count--)
        {
            var before = node.pre;
            node.Destroy();
            node = before;
        }
        kept.pre = null;
        first = kept;
    }

    public void RemoveAllNodesAfter(LinkNode<T> kept)
    {
        for (var node = kept.next; node is not null; count--)
        {
            var after = node.next;
            node.Destroy();
            node = after;
        }
        kept.next = null;
        last = kept;
    }

    /// <summary>Destroys all nodes, from first to last, and clears the pool.</summary>
    public void Clear()
    {
        var node = first;
        count = 0;
        first = last = null;
        while (node is not null)
        {
            var after = node.next;
            node.Destroy();
            node = after;
        }
        _memoryPoolNode = null;
        _memoryPoolCount = 0;
    }

    internal void Pool(LinkNode<T> node)
    {
        if (_memoryPoolCount >= memoryPoolMax)
            return;
        node.item = null;
        node.next = _memoryPoolNode;
        _memoryPoolNode = node;
        _memoryPoolCount++;
    }

    private LinkNode<T> NodeAt(int index)
    {
        LinkNode<T> node;
        if (index > count / 2)
        {
            node = last!;
            for (var at = count - 1; at > index; at--)
                node = node.pre!;
        }
        else
        {
            node = first!;
            for (var at = 0; at < index; at++)
                node = node.next!;
        }
        return node;
    }
}
