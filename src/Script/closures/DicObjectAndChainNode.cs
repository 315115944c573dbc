namespace as3;

/// <summary>One listener in the order of registration, with the object that registered it.</summary>
public class DicObjectAndChainNode(MethodClosure listener, object owner)
{
    public readonly MethodClosure value = listener;
    public readonly object src = owner;
    public DicObjectAndChainNode? prev;
    public DicObjectAndChainNode? next;
    internal int Order;
}
