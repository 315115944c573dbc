using as3.flash.events;

namespace as3;

/// <summary>Calls the listeners for every frame.</summary>
public static partial class FlashCore
{
    public static DicBindingMethodClosureAndChain? enterFrameEventChain;
    public static Event? enterFrameEvent;

    private static DicObjectAndChainNode? node;
    private static DicObjectAndChainNode? nextNode;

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
        for (node = enterFrameEventChain.firstNode; node is not null; node = nextNode)
        {
            // Taken before the call: a listener may remove itself.
            nextNode = node.next;
            enterFrameEvent!.target = node.src;
            node.value.call(node.src, [enterFrameEvent]);
            if (enterFrameEvent.stopFlag)
                return;
        }
    }
}
