using as3;

/// <summary>Sets a member of what its expression names.</summary>
public class SetPropertyLogic(ReflectLogicCA record) : PatternLogic(record)
{
    private readonly string callee = record.callee;
    private readonly string valuePattern = record.pattern2;

    public override object? ExecuteInner(LogicContext ws, string[] paramStringArr)
    {
        var target = base.ExecuteInner(ws, paramStringArr);
        var value = ws.Eval(valuePattern, "object");
        if (ws.isDebug)
            Echo($"修改属性{callee} = {Text(value)}");
        FRef.setProperty(target, callee, value);
        return target;
    }
}
