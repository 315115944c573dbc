namespace Simple.BehaviorTree;

public partial class BehaviorTree
{
    private const int Short_Limit = 10;

    // The first is the main one; the others belong to children that run in parallel.
    private readonly List<RunStack> _stacks = [];
    private int _shortCounter;
    private bool _prevIsReRun;
    private Node? _shortNode;

    /// <summary>Runs a node in parallel with the others, from the next tick on.</summary>
    public int AddStack(int idx)
    {
        if (!isUpdating)
        {
            Engine.Log.Error("入栈属于内部操作，暂时不支持在外部逻辑中调用");
            return -1;
        }
        if (_nodes[idx].IsInStack)
        {
            Engine.Log.Error($"逻辑错误，一个节点在栈上却要求入栈:{BehaviorName} id:{idx}");
            return -1;
        }
        OpenStack().Nodes.Push(idx);
        _nodes[idx].Push();
        return _stacks.Count - 1;
    }

    /// <summary>Ends the children of a node that still run in other stacks.</summary>
    internal void CloseStacksBelow(ParentNode parent)
    {
        for (var place = _stacks.Count - 1; place > 0; place--)
        {
            var stack = _stacks[place];
            if (!stack.Nodes.Any(idx => _nodes[idx].ParentIdx == parent.Idx))
                continue;
            while (stack.Nodes.TryPop(out var idx))
            {
                _nodes[idx].Pop();
                _nodes[idx].ClearState();
            }
            if (_stacks.Remove(stack))
                RunStack.Put(stack);
        }
    }

    private RunStack OpenStack()
    {
        var stack = TypePool<RunStack>.Get();
        _stacks.Add(stack);
        return stack;
    }

    private void CloseStack(RunStack stack)
    {
        if (_stacks.Remove(stack))
            RunStack.Put(stack);
    }

    private void ClearStacks()
    {
        for (var place = _stacks.Count - 1; place >= 0 && place < _stacks.Count; place--)
        {
            var stack = _stacks[place];
            while (stack.Nodes.TryPop(out var idx))
                _nodes[idx].Pop();
            if (_stacks.Remove(stack))
                RunStack.Put(stack);
        }
    }

    private void CheckInterrupts(RunStack stack)
    {
        for (var place = 0; isUpdating && place < stack.Watched.Count; place++)
            if (stack.Watched[place] is var condition && condition.CheckInterupt() && isUpdating)
            {
                _shortNode = condition;
                Interrupt(condition, stack);
                return;
            }
    }

    // Ends the nodes that came after the condition, then restarts its parent.
    private void Interrupt(Conditional condition, RunStack stack)
    {
        var all = condition.ConditionalCfg!.resetTreeWhenInterrupt;
        var found = false;
        while (stack.Nodes.TryPop(out var idx))
        {
            _nodes[idx].Pop();
            _nodes[idx].ClearState();
            stack.Forget(idx);
            found |= idx == condition.ParentIdx;
            if (found && !all)
                break;
        }
        if (!found)
            Engine.Log.Error($"逻辑出错，中断的时候找不到要中断的父节点:{BehaviorName}中断节点id:{condition.Cfg.id}");
        else if (condition.ParentIdx != 0 && !all)
        {
            stack.Nodes.Push(condition.ParentIdx);
            _nodes[condition.ParentIdx].Push();
        }
    }

    // A tree that ends in every tick most likely lacks a node that takes time.
    private void CheckShort(RunStack main)
    {
        var isReRun = main.Nodes.Count == 0;
        _shortCounter = isReRun && _prevIsReRun ? _shortCounter + 1 : 0;
        if (_shortCounter == Short_Limit && _shortNode is { } suspect)
            Engine.Log.Info($"行为树存在短路现象,{BehaviorName}。可能出现问题的节点id:{suspect.Cfg.id}{suspect.Cfg.Name}");
        _prevIsReRun = isReRun;
        _shortNode = null;
    }

    private void ForgetShorts()
    {
        _shortCounter = 0;
        _prevIsReRun = false;
        _shortNode = null;
    }
}
