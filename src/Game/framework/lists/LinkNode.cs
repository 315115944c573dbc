namespace R;

/// <summary>One entry of a <see cref="LinkHead{T}"/>, kept by callers that remove exactly this entry later.</summary>
public class LinkNode<T> where T : class
{
    public LinkNode<T>? pre;
    public LinkNode<T>? next;
    public LinkHead<T>? head;
    public T? item;

    /// <summary>Runs each time the node is destroyed.</summary>
    public Action? recycle;

    /// <summary>Marks the node for removal when the list is next walked.</summary>
    public bool isReadyToDestroy;

    /// <summary>Takes the node out of its list; the caller may add it to another one.</summary>
    internal void Detach() => head!.Remove(this, false);

    /// <summary>Removes the node, which its list may reuse from now on.</summary>
    internal void Drop() => head!.Remove(this, true);

    /// <summary>Removes the node and runs its recycle action; after that its list may reuse it.</summary>
    internal void DropAndRecycle() => Remove(true, true);

    /// <summary>For scripts, which choose between these by flags.</summary>
    public void Remove(bool isNeedDestroy, bool isIntoMemoryPool)
    {
        var list = head!;
        if (!isNeedDestroy)
        {
            list.Remove(this, isIntoMemoryPool);
            return;
        }
        list.Remove(this, false);
        Destroy();
        if (isIntoMemoryPool)
            list.Pool(this);
    }

    public void RemoveAllNodesBefore() => head!.RemoveAllNodesBefore(this);

    public void RemoveAllNodesAfter() => head!.RemoveAllNodesAfter(this);

    public void Destroy()
    {
        pre = null;
        next = null;
        head = null;
        recycle?.Invoke();
        item = null;
    }
}
