using as3;

/// <summary>Evaluates one of two expressions, depending on a condition, and leaves the register unchanged.</summary>
public class ConditionLogicShell(ConditionLogicShellCA record) : PatternLogic(record)
{
    private readonly string _truePattern = record.pattern2;
    private readonly string _falsePattern = record.pattern3;

    public override object? ExecuteInner(LogicContext run, string[] parameters)
    {
        var before = run.reg;
        var holds = WideCast.ToBoolean(pattern == "" ? before : base.ExecuteInner(run, parameters));
        if (pattern == "")
        {
            (context, run.currentLogic) = (run, this);
            if (run.isDebug)
                Echo("没有主干部分，根据目前寄存器条件为" + holds);
        }
        var branch = holds ? _truePattern : _falsePattern;
        if (branch != "")
            run.Eval(branch, "object");
        if (run.isDebug)
            Echo(branch == "" ? $"没有条件为{holds}时可执行的表达式，不改变寄存器" : $"执行为{(holds ? "true" : "false")}时逻辑，不改变寄存器");
        return before;
    }
}

/// <summary>A condition with an expression for each outcome.</summary>
public class ConditionLogicShellCA : ReflectLogicCA;
