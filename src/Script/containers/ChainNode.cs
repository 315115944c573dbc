namespace as3;

/// <summary>A node of a <see cref="Chain{T}"/>; removed nodes are pooled.</summary>
public sealed class ChainNode<T>
{
    private static ChainNode<T>? _cache;

    public T? val;
    public ChainNode<T>? next;
    public ChainNode<T>? pre;

    private ChainNode()
    {
    }

    public static ChainNode<T> Create()
    {
        if (_cache is not { } node)
            return new();
        _cache = node.next;
        node.next = null;
        return node;
    }

    public static void Destroy(ChainNode<T> cn)
    {
        cn.val = default;
        cn.pre = null;
        cn.next = _cache;
        _cache = cn;
    }
}
