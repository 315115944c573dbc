using as3.flash.events;

namespace as3;

/// <summary>Calls the enter-frame listeners.</summary>
public static partial class FlashCore
{
    public static DicBindingMethodClosureAndChain? enterFrameEventChain;
    public static Event? enterFrameEvent;

    private static DicObjectAndChainNode? _nextNode;

    public static void initInstance()
    {
        enterFrameEvent = new(Event.ENTER_FRAME);
        NaN = double.NaN;
    }

    public static void update()
    {
        if (enterFrameEventChain is null)
            return;
        if (enterFrameEvent is null)
            initInstance();
        // Listeners that remove and add themselves are called once more, not for ever.
        var (old, end) = (enterFrameEventChain.Added, int.MaxValue);
        for (var node = enterFrameEventChain.firstNode; node is not null && node.Order < end; node = _nextNode)
        {
            if (node.Order >= old && end == int.MaxValue)
                end = enterFrameEventChain.Added;
            // Read before the call: a listener may remove itself.
            _nextNode = node.next;
            enterFrameEvent!.target = node.src;
            node.value.call(node.src, [enterFrameEvent]);
            if (enterFrameEvent.stopFlag)
                return;
        }
    }

    /// <summary>A listener that is removed before its turn isn't called.</summary>
    internal static void Skip(DicObjectAndChainNode node)
    {
        if (_nextNode == node)
            _nextNode = node.next;
    }
}
