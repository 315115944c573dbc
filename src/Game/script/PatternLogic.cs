/// <summary>Evaluates an expression.</summary>
public class PatternLogic(ReflectLogicCA record) : LogicBase(record)
{
    protected readonly string pattern = record.pattern;

    public override object? ExecuteInner(LogicContext run, string[] parameters)
    {
        base.ExecuteInner(run, parameters);
        run.SetParam(run.reg, parameters, false);
        run.reg = run.Eval(pattern, "object");
        if (run.isDebug)
            Echo("主干部分执行完毕，返回：" + Text(run.reg));
        return run.reg;
    }
}
