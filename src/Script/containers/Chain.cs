namespace as3;

/// <summary>A doubly linked list with one cursor of its own.</summary>
public class Chain<T>
{
    private ChainNode<T>? _head;
    private ChainNode<T>? _tail;
    private ChainNode<T>? _iterator;
    private int _count;

    public int Count => _count;
    public ChainNode<T>? Head => _head;
    public ChainNode<T>? Tail => _tail;

    public bool IteratorIsNull() => _iterator is null;

    public T? Current => _iterator is null ? default : _iterator.val;

    public bool MoveHead()
    {
        _iterator = _head;
        return _iterator is not null;
    }

    public bool MoveNext()
    {
        _iterator = _iterator?.next;
        return _iterator is not null;
    }

    public void Add(T value)
    {
        var node = ChainNode<T>.Create();
        node.val = value;
        node.pre = _tail;
        if (_tail is null)
            _head = node;
        else
            _tail.next = node;
        _tail = node;
        _count++;
    }

    public void AddAtFirst(T value)
    {
        var node = ChainNode<T>.Create();
        node.val = value;
        node.next = _head;
        if (_head is null)
            _tail = node;
        else
            _head.pre = node;
        _head = node;
        _count++;
    }

    /// <summary>Removes a node, which must belong to this chain.</summary>
    public void RemoveX(ChainNode<T>? chainNode)
    {
        // A cursor may still be on a node that `Clear` has detached.
        if (chainNode is null || (chainNode.pre is null && chainNode != _head))
            return;
        if (chainNode.pre is null)
            _head = chainNode.next;
        else
            chainNode.pre.next = chainNode.next;
        if (chainNode.next is null)
            _tail = chainNode.pre;
        else
            chainNode.next.pre = chainNode.pre;
        _count--;
        // A cursor on a pooled node would end up in another chain.
        if (_iterator == chainNode)
            _iterator = null;
        ChainNode<T>.Destroy(chainNode);
    }

    public void RemoveX(Predicate<T> predicate)
    {
        for (var node = _head; node is not null;)
        {
            var next = node.next;
            if (predicate(node.val!))
                RemoveX(node);
            node = next;
        }
    }

    /// <summary>Removes the cursor's node and moves the cursor to the next one.</summary>
    public void RemoveCurrent()
    {
        var node = _iterator;
        MoveNext();
        RemoveX(node);
    }

    public T? PopFirst() => Pop(_head);

    public T? PopBack() => Pop(_tail);

    public void DoChain(Action<T> action)
    {
        for (var node = _head; node is not null; node = node.next)
            action(node.val!);
    }

    /// <summary>Whether the chain has a value; if so, the cursor moves to it.</summary>
    public bool Contains(T value)
    {
        for (var node = _head; node is not null; node = node.next)
            if (node.val!.Equals(value))
            {
                _iterator = node;
                return true;
            }
        return false;
    }

    public T? FirstMatch(Predicate<T> predicate) => FirstMatch(predicate, value => value);

    /// <summary>The first match, converted; the cursor moves to the last node that was tested.</summary>
    public ReturnType? FirstMatch<ReturnType>(Predicate<T> predicate, Func<T, ReturnType> convert)
    {
        for (var node = _head; node is not null; node = node.next)
        {
            _iterator = node;
            if (predicate(node.val!))
                return convert(node.val!);
        }
        return default;
    }

    /// <summary>Clears the chain; the cursor keeps its value until it moves.</summary>
    public void Clear()
    {
        for (var node = _head; node is not null;)
        {
            var next = node.next;
            node.next = node.pre = null;
            node = next;
        }
        _head = _tail = null;
        _count = 0;
    }

    private T? Pop(ChainNode<T>? node)
    {
        if (node is null)
            return default;
        var value = node.val;
        RemoveX(node);
        return value;
    }
}
