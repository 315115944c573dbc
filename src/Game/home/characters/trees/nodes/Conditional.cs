namespace Simple.BehaviorTree;

/// <summary>A node that tests a condition. The tree can keep watching the result.</summary>
public abstract class Conditional : Node
{
    private bool _isInterrupting;

    /// <summary>Whether the tree watches the condition.</summary>
    public bool IsInterrupting { get => _isInterrupting; set => _isInterrupting = value; }

    public ConditionalCA? ConditionalCfg => Cfg as ConditionalCA;

    public override void ResetState()
    {
        _isInterrupting = false;
        base.ResetState();
    }

    public bool CheckInterupt()
    {
        switch (ConditionalCfg?.interrupt)
        {
            case null or enInterrupt.none:
                return false;
            case enInterrupt.successInterrtupt:
                return Execute(enExecute.interrupt) == enNodeState.success;
            case enInterrupt.failInterrtupt:
                return Execute(enExecute.interrupt) == enNodeState.failure;
            case enInterrupt.customInterrupt:
                return OnCustomInterupt();
            default:
                Engine.Log.Error($"未知的中断类型:{ConditionalCfg.interrupt}");
                return false;
        }
    }

    protected virtual bool OnCustomInterupt()
    {
        Engine.Log.Error($"这个类型的条件没有支持自定制中断:{Cfg.Name}");
        return false;
    }
}

/// <summary>The record of a condition that can be watched.</summary>
public class ConditionalCA : NodeCA
{
    public static readonly string[] InterruptTypeNames = ["不中断", "成功中断", "失败中断", "自定制中断"];

    public enInterrupt interrupt;

    /// <summary>Whether a changed result restarts the whole tree, not only the parent.</summary>
    public bool resetTreeWhenInterrupt;
}
