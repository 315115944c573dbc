namespace as3;

/// <summary>Listeners in the order of their registration, one for each receiver and function name.</summary>
public class DicBindingMethodClosureAndChain
{
    private readonly Dictionary<object, Dictionary<string, DicObjectAndChainNode>> _nodesByReceiver = [];

    public DicObjectAndChainNode? firstNode;
    public DicObjectAndChainNode? lastNode;

    public bool isEmpty => lastNode is null;

    internal int Added { get; private set; }

    public void add(MethodClosure listener, object owner)
    {
        var (receiver, name) = Key(listener);
        if (!_nodesByReceiver.TryGetValue(receiver, out var functions))
            _nodesByReceiver[receiver] = functions = [];
        if (functions.ContainsKey(name))
            return;
        var node = new DicObjectAndChainNode(listener, owner) { prev = lastNode, Order = Added++ };
        if (lastNode is null)
            firstNode = node;
        else
            lastNode.next = node;
        lastNode = node;
        functions[name] = node;
    }

    public void remove(MethodClosure listener, object owner)
    {
        var (receiver, name) = Key(listener);
        if (!_nodesByReceiver.TryGetValue(receiver, out var functions))
            return;
        if (functions.Remove(name, out var node))
            Unlink(node);
        if (functions.Count == 0)
            _nodesByReceiver.Remove(receiver);
    }

    private static (object Receiver, string Name) Key(MethodClosure listener) => listener is BindingMethodClosure bound
        ? (bound.saveThis, bound.funcName ?? bound.Method!.Name)
        : (listener.saveSelf!, listener.functionName!);

    private void Unlink(DicObjectAndChainNode node)
    {
        FlashCore.Skip(node);
        if (node.prev is null)
            firstNode = node.next;
        else
            node.prev.next = node.next;
        if (node.next is null)
            lastNode = node.prev;
        else
            node.next.prev = node.prev;
        node.prev = node.next = null;
    }
}
