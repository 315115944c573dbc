namespace Simple.BehaviorTree;

public static partial class BehaviorTreeFactory
{
    private static void AddCommonType()
    {
        Add<SequenceCA, Sequence>("序列", "Composite/sequence", "Composite/序列",
            "按顺序执行子节点，当有子节点返回失败则终止马上返回失败，执行完所有子节点则返回成功");
        Add<SelectorCA, Selector>("选择", "Composite/selector", "Composite/选择",
            "按顺序执行子节点，当有子节点返回成功则终止马上返回成功，执行完所有子节点则返回失败");
        Add<ParallelCA, Parallel>("平行", "Composite/parallel", "Composite/平行",
            "所有子节点同时运行(相当于多个子行为树)");
        Add<RandomSelectCA, RandomSelect>("随机", "Composite/random", "Composite/随机",
            "随机选择一个子节点执行");
        Add<RepeaterCA, Repeater>("重复", "Decorator/repeater", "Decorator/重复",
            "当执行次数超过限制就直接返回");
        Add<InverterCA, Inverter>("取反", "Decorator/inverter", "Decorator/取反",
            "取反");
        Add<SuccessCA, Success>("成功", "decorator", "Decorator/成功",
            "必定返回成功");
        Add<FailureCA, Failure>("失败", "decorator", "Decorator/失败",
            "必定返回失败");
        Add<RunningCounterCA, RunningCounter>("运行计数", "decorator", "Decorator/运行计数",
            "这个节点进入运行状态计数器加一，退出运行状态计数器减一");
        Add<IsActiveSelfCA, IsActiveSelf>("自身可见", "conditional", "Conditional/自身可见",
            "如果游戏对象自身可见返回成功,否则返回失败");
        Add<TimeLimitCA, TimeLimit>("是否超时", "conditional", "Conditional/是否超时",
            "拿当前时间和传进来的时间比较，如果勾选了超时，那么返回成功，如果取消勾选超时，返回相反值");
        Add<WaitCA, Wait>("等待", "action", "Action/等待",
            "等待一段时间，该时间内这个节点为正在运行状态", checkShort: true);
        Add<LogCA, Log>("日志", "action", "Action/日志",
            "打印一段话");
    }
}
