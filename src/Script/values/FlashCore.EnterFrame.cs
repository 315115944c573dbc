using as3.flash.events;

namespace as3;

/// <summary>Calls the enter-frame listeners.</summary>
public static partial class FlashCore
{
    public static DicBindingMethodClosureAndChain? enterFrameEventChain;
    public static Event? enterFrameEvent;

    private static DicObjectAndChainNode? _node;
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
        for (_node = enterFrameEventChain.firstNode; _node is not null; _node = _nextNode)
        {
            // Read before the call: a listener may remove itself.
            _nextNode = _node.next;
            enterFrameEvent!.target = _node.src;
            _node.value.call(_node.src, [enterFrameEvent]);
            if (enterFrameEvent.stopFlag)
                return;
        }
    }
}
