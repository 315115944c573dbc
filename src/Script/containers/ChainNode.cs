/*
 * Recycles list nodes through a static stack, one per T, linked by next: Create takes the top node
 * or allocates one, and Destroy puts a node back.
 */
namespace as3;

/// <summary>A node of a <see cref="Chain{T}"/>; removed nodes are pooled.</summary>
public sealed class ChainNode<T>
{
    private static ChainNode<T>? _pool;

    public T? val;
    public ChainNode<T>? next;
    public ChainNode<T>? pre;

    private ChainNode()
    {
    }

    public static ChainNode<T> Create()
    {
        if (_pool is not { } node)
            return new();
        _pool = node.next;
        node.next = null;
        return node;
    }

    /// <summary>
    /// The node must already be unlinked, since next is reused here, and destroying it twice would
    /// link it to itself.
    /// </summary>
    public static void Destroy(ChainNode<T> node)
    {
        node.val = default;
        node.pre = null;
        node.next = _pool;
        _pool = node;
    }
}
