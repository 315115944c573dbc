namespace Simple.BehaviorTree;

public partial class BehaviorTree
{
    /// <summary>Plays "file:behaviour"; an empty string stops the current one.</summary>
    public void Play(string behavior)
    {
        if (string.IsNullOrEmpty(behavior))
            Play(null, m_resetType);
        else if (behavior.Split(':') is [{ Length: > 0 } file, { Length: > 0 } name, ..])
            Play(file, name);
        else
            Engine.Log.Error($"找不到行为:{behavior}");
    }

    public void Play(string file, string behavior)
    {
        if (string.IsNullOrEmpty(file) || string.IsNullOrEmpty(behavior))
            return;
        if (BehaviorTreeMgrCfg.instance.GetFile(file)?.GetTree(behavior) is { } record)
            Play(record, m_resetType);
    }

    public void PlayAuto() => Play(m_playFile, m_playBehavior);

    public void RePlay(bool reset)
    {
        if (Enabled && IsTreeAcitve && !IsPlaying)
            Begin(reset);
    }

    public void Pause()
    {
        if (Enabled && IsPlaying && IsIdle("暂停"))
            Rest();
    }

    public void Stop()
    {
        if (Enabled && IsTreeAcitve && IsIdle("停止"))
            End();
    }

    /// <summary>Rebuilds the behaviour from its changed record, but doesn't start it.</summary>
    public void ReCreate()
    {
        if (Cfg is not { } record || !IsIdle("停止"))
            return;
        End();
        if (!IsTreeAcitve)
            Build(record);
    }

    private void Play(BehaviorTreeCfg? record, enReset resetType)
    {
        m_resetType = resetType;
        if (!Enabled)
            return;
        var reset = resetType == enReset.resetOnEnable;
        if (IsTreeAcitve && Cfg == record)
        {
            Engine.Log.Error($"逻辑错误，行为树重新播放了:{NameForLog}");
            RePlay(reset);
            return;
        }
        Stop();
        if (record is null || !IsIdle("初始化") || IsTreeAcitve)
            return;
        Build(record);
        if (IsTreeAcitve)
            Begin(reset);
    }

    private void Build(BehaviorTreeCfg record)
    {
        if (record.root is null || BehaviorTreeFactory.Find(record.root.GetType()) is null)
        {
            Engine.Log.Error($"行为树没有可用的根节点:{record.BehaviorName}");
            return;
        }
        Cfg = record;
        RunCounter = -1;
        _valueMgr.SetCfg(record.valueMgrCfg);
        AddNode(record.root, -1, -1);
        BehaviorTreeMgr.instance?.AddTree(this);
        onChangeTree?.Invoke();
    }

    // Nodes are stored in depth-first order. A node of an unknown type is skipped with its subtree.
    private bool AddNode(NodeCA record, int parentIdx, int localIdx)
    {
        if (BehaviorTreeFactory.CreateNode(record) is not { } node)
            return false;
        var idx = _nodes.Count;
        node.InitNode(record, this, idx, parentIdx, localIdx);
        _nodes.Add(node);
        if (record is not ParentNodeCA above || node is not ParentNode parent)
            return true;
        for (var place = 0; place < above.children.Count; place++)
        {
            var childIdx = _nodes.Count;
            if (AddNode(above.children[place], idx, place))
                parent.ChildrenIdx.Add(childIdx);
        }
        return true;
    }

    private void Begin(bool reset)
    {
        if (!IsIdle("播放"))
            return;
        IsPlaying = true;
        ForgetShorts();
        reset |= _isFirstPlay;
        _isFirstPlay = false;
        if (reset)
        {
            _valueMgr.Reset();
            RunCounter = -1;
        }
        foreach (var node in _nodes)
            node.Enable(reset);
        OpenStack();
    }

    private void Rest()
    {
        ClearStacks();
        foreach (var node in _nodes)
            node.Disable();
        IsPlaying = false;
        ForgetShorts();
    }

    private void End()
    {
        if (IsPlaying)
            Rest();
        for (var place = _nodes.Count - 1; place >= 0; place--)
            _nodes[place].Put();
        _nodes.Clear();
        Cfg = null;
        RunCounter = -1;
        ForgetShorts();
        if (!_isApplicationQuit && BehaviorTreeMgr.IsExist)
            BehaviorTreeMgr.instance?.RemoveTree(this);
        onChangeTree?.Invoke();
    }
}
