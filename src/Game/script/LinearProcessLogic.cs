/// <summary>Runs its steps one after the other; expressions such as "=>again" jump.</summary>
public class LinearProcessLogic : LogicContainer
{
    private const int MaxSteps = 65535;
    private const int End = 0x7FFFFFF;

    private readonly Dictionary<string, int> _labels = [];
    private readonly (LogicFVO Step, LogicBase? Logic)[] _steps;
    private int _next;

    public LinearProcessLogic(LinearProcessLogicCA ca) : base(ca)
    {
        _steps = [.. (ca.logics ?? []).Select(step => (step, Produce(step)))];
        for (var i = 0; i < _steps.Length; i++)
            if (_steps[i].Step.label != "")
                _labels.Add(_steps[i].Step.label, i);
    }

    public override bool GotoLabel(string label)
    {
        if (label == "end")
            _next = End;
        else if (_labels.TryGetValue(label, out var target))
            _next = target;
        else
            return false;
        return true;
    }

    public override object? ExecuteInner(LogicContext run, string[] parameters)
    {
        base.ExecuteInner(run, parameters);
        run.SetParam(run.reg, parameters, false);
        var left = MaxSteps;
        // A step may run this process recursively.
        var outer = _next;
        try
        {
            for (var current = 0; current < _steps.Length; current = _next)
            {
                if (--left == 0)
                    throw new InvalidOperationException($"{ca.DebugName()}出现死循环，当前指针位置{current}");
                _next = current + 1;
                var (step, logic) = _steps[current];
                run.reg = Execute(run, step, logic);
                if (run.isDebug)
                    Echo($"执行L{current}，返回{Text(run.reg)}");
                if (step.returnTo != "")
                    run.SetLocal(step.returnTo, run.reg);
            }
        }
        finally
        {
            _next = outer;
        }
        return run.reg;
    }

    // A script may catch the error of a step, and then goes on with its own parameters and labels.
    private object? Execute(LogicContext run, LogicFVO step, LogicBase? logic)
    {
        run.PushState(this);
        run.currentLogic = this;
        try
        {
            return logic is null ? run.Eval(step.param0, "object") : logic.ExecuteInner(run, [step.param0, step.param1, step.param2]);
        }
        finally
        {
            run.PopState();
        }
    }

    private LogicBase? Produce(LogicFVO step)
    {
        if (step.logic is not { id: > 0 } order)
            return null;
        var logic = (LogicBase)order.factory.Produce(order.id)!;
        logic.parent = this;
        return logic;
    }
}

/// <summary>Steps, one after the other.</summary>
public class LinearProcessLogicCA : LogicCA
{
    [Property("执行逻辑|如果没有遇到返回，以下逻辑会按照顺序执行", Columns = "logic#param0#param1#param2")] public List<LogicFVO>? logics;
}

/// <summary>A step: another piece of logic with its parameters, or, without one, an expression.</summary>
public class LogicFVO
{
    /// <summary>The name by which other steps jump here.</summary>
    [Property("行标签|如果有跳转逻辑，会用到此项")] public string label = "";

    /// <summary>The variable that keeps the step's result.</summary>
    [Property("结果变量|将结果赋值给局部变量，必须以$开头")] public string returnTo = "";

    [Reference<LogicFactory>("子逻辑|被执行的逻辑")] public FactoryOrder? logic;
    [Property("子逻辑参数0|通用语法，在子逻辑中用$param0获取")] public string param0 = "";
    [Property("子逻辑参数1|通用语法，在子逻辑中用$param1获取")] public string param1 = "";
    [Property("子逻辑参数2|通用语法，在子逻辑中用$param2获取")] public string param2 = "";
}
