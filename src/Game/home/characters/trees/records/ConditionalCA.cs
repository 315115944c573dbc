namespace Simple.BehaviorTree;

/// <summary>The record of a node whose answer can be watched.</summary>
public class ConditionalCA : NodeCA
{
    public static readonly string[] InterruptTypeNames = ["不中断", "成功中断", "失败中断", "自定制中断"];

    public enInterrupt interrupt;

    /// <summary>Whether a changed answer begins the whole tree anew, not only the parent.</summary>
    public bool resetTreeWhenInterrupt;
}
