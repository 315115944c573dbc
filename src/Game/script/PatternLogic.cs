/// <summary>Evaluates an expression.</summary>
public class PatternLogic(ReflectLogicCA record) : LogicBase(record)
{
    protected readonly string pattern = record.pattern;

    public override object? ExecuteInner(LogicContext ws, string[] paramStringArr)
    {
        base.ExecuteInner(ws, paramStringArr);
        ws.SetParam(ws.reg, paramStringArr, false);
        ws.reg = ws.Eval(pattern, "object");
        if (ws.isDebug)
            Echo("主干部分执行完毕，返回：" + Text(ws.reg));
        return ws.reg;
    }
}
