namespace Simple.BehaviorTree;

public partial class BehaviorTree
{
    // A behaviour that never waits would block the main thread; it continues in the next tick.
    private const int Step_Limit = 10000;

    private int _steps;

    /// <summary>Runs one tick.</summary>
    public void CallUpdate()
    {
        if (!Enabled || !IsPlaying || isUpdating)
            return;
        isUpdating = true;
        _steps = 0;
        try
        {
            // The main stack runs last; stacks that are opened meanwhile wait for the next tick.
            for (var place = _stacks.Count - 1; place >= 0 && isUpdating; place--)
                Update(_stacks[place], isMain: place == 0);
        }
        finally
        {
            isUpdating = false;
        }
    }

    private void Update(RunStack stack, bool isMain)
    {
        CheckInterrupts(stack);
        if (!isUpdating)
            return;
        if (isMain)
        {
            if (stack.Nodes.Count == 0)
                BeginPass();
            CheckShort(stack);
        }
        else if (stack.Nodes.Count == 0)
        {
            Engine.Log.Error("行为树逻辑错误,非主栈却为空");
            CloseStack(stack);
            return;
        }
        var result = Run(stack.Nodes.TryPeek(out var top) ? top : 0, stack, isMain);
        while (isUpdating && result is not (enNodeState.running or enNodeState.inactive) && stack.Nodes.TryPeek(out top))
            result = Run(top, stack, isMain);
        if (isUpdating && !isMain && stack.Nodes.Count == 0)
            CloseStack(stack);
    }

    private void BeginPass()
    {
        RunCounter++;
        foreach (var node in _nodes)
            node.ReUpdate();
    }

    private enNodeState Run(int idx, RunStack stack, bool isMain)
    {
        var node = _nodes[idx];
        if (!stack.Nodes.TryPeek(out var top) || top != idx)
        {
            stack.Nodes.Push(idx);
            node.Push();
        }
        if (node is ParentNode parent && RunChildren(parent, stack, isMain) is { } unfinished)
            return unfinished;
        var result = node.Execute(enExecute.normal);
        // The node may have stopped its own tree.
        if (result == enNodeState.running || !isUpdating)
            return result;
        return Finish(node, result, stack, isMain);
    }

    private enNodeState? RunChildren(ParentNode parent, RunStack stack, bool isMain)
    {
        // The limit comes first, or the child that was asked for would be left out.
        while (++_steps <= Step_Limit)
        {
            var childIdx = parent.GetNextChildIdx();
            if (childIdx == -1)
                return null;
            if (_nodes[childIdx].Cfg.Ingore)
                continue;
            var result = Run(childIdx, stack, isMain);
            if (result is enNodeState.inactive or enNodeState.running || !isUpdating)
                return result;
        }
        return enNodeState.running;
    }

    private enNodeState Finish(Node node, enNodeState result, RunStack stack, bool isMain)
    {
        if (!stack.Nodes.TryPeek(out var top) || top != node.Idx)
        {
            Engine.Log.Error($"行为树逻辑错误,pop的时候发现栈顶不是当前节点:{node.Idx}");
            return enNodeState.inactive;
        }
        if (isMain && node.Cfg.NodeType!.checkShort && (result == enNodeState.failure || _shortNode is null))
            _shortNode = node;
        if (node.ParentIdx != -1)
            ((ParentNode)_nodes[node.ParentIdx]).OnChildPop(node.Idx, result);
        stack.Nodes.Pop();
        node.Pop();
        stack.Forget(node.Idx);
        if (node is Conditional { ConditionalCfg.interrupt: not enInterrupt.none } condition)
            stack.Watch(condition);
        return result;
    }
}
