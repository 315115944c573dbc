namespace as3;

/// <summary>A doubly linked list with one cursor of its own.</summary>
public class Chain<T>
{
    private ChainNode<T>? head;
    private ChainNode<T>? tail;
    private ChainNode<T>? iterator;
    private int count;

    public int Count => count;
    public ChainNode<T>? Head => head;
    public ChainNode<T>? Tail => tail;

    public bool IteratorIsNull() => iterator is null;

    public T? Current => iterator is null ? default : iterator.val;

    public bool MoveHead()
    {
        iterator = head;
        return iterator is not null;
    }

    public bool MoveNext()
    {
        iterator = iterator?.next;
        return iterator is not null;
    }

    public void Add(T val)
    {
        var node = ChainNode<T>.Create();
        node.val = val;
        node.pre = tail;
        if (tail is null)
            head = node;
        else
            tail.next = node;
        tail = node;
        count++;
    }

    public void AddAtFirst(T val)
    {
        var node = ChainNode<T>.Create();
        node.val = val;
        node.next = head;
        if (head is null)
            tail = node;
        else
            head.pre = node;
        head = node;
        count++;
    }

    /// <summary>Takes out a node of this chain.</summary>
    public void RemoveX(ChainNode<T>? chainNode)
    {
        if (chainNode is null || count == 0)
            return;
        if (chainNode.pre is null)
            head = chainNode.next;
        else
            chainNode.pre.next = chainNode.next;
        if (chainNode.next is null)
            tail = chainNode.pre;
        else
            chainNode.next.pre = chainNode.pre;
        count--;
        // A cursor on a spare node would wander into another chain.
        if (iterator == chainNode)
            iterator = null;
        ChainNode<T>.Destroy(chainNode);
    }

    public void RemoveX(Predicate<T> _Pre)
    {
        for (var node = head; node is not null;)
        {
            var next = node.next;
            if (_Pre(node.val!))
                RemoveX(node);
            node = next;
        }
    }

    /// <summary>Removes the cursor's node and moves the cursor to the next one.</summary>
    public void RemoveCurrent()
    {
        var node = iterator;
        MoveNext();
        RemoveX(node);
    }

    public T? PopFirst() => Pop(head);

    public T? PopBack() => Pop(tail);

    public void DoChain(Action<T> action)
    {
        for (var node = head; node is not null; node = node.next)
            action(node.val!);
    }

    /// <summary>Whether a value is here; the cursor then stands on it.</summary>
    public bool Contains(T v)
    {
        for (var node = head; node is not null; node = node.next)
            if (node.val!.Equals(v))
            {
                iterator = node;
                return true;
            }
        return false;
    }

    public T? FirstMatch(Predicate<T> predFn) => FirstMatch(predFn, value => value);

    /// <summary>The first match, converted; the cursor stands on the last node that was tried.</summary>
    public ReturnType? FirstMatch<ReturnType>(Predicate<T> predFn, Func<T, ReturnType> convertFunc)
    {
        for (var node = head; node is not null; node = node.next)
        {
            iterator = node;
            if (predFn(node.val!))
                return convertFunc(node.val!);
        }
        return default;
    }

    /// <summary>Empties the chain; a cursor keeps its value until it moves.</summary>
    public void Clear()
    {
        for (var node = head; node is not null;)
        {
            var next = node.next;
            node.next = node.pre = null;
            node = next;
        }
        head = tail = null;
        count = 0;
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
