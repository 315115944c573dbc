using as3;

/// <summary>Calls a method of what its expression names.</summary>
public class CallPropertyLogic(ReflectLogicCA record) : PatternLogic(record)
{
    private readonly string callee = record.callee;
    private readonly List<ParameterFVO> parameters = record.parameters ?? [];

    public override object? ExecuteInner(LogicContext ws, string[] paramStringArr)
    {
        var target = base.ExecuteInner(ws, paramStringArr);
        var result = FRef.callProperty(target, callee, [.. parameters.Select(parameter => ws.Eval(parameter.paramPattern, parameter.paramType))]);
        if (ws.isDebug)
            Echo("调用方法返回" + Text(result));
        return result;
    }
}
