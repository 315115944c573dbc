using as3;

/// <summary>Logic written as expressions.</summary>
public class ReflectLogicCA : LogicCA
{
    public string pattern = "";
    public string pattern2 = "";
    public string pattern3 = "";

    /// <summary>The member that is set or called.</summary>
    public string callee = "";
    public List<ParameterFVO>? parameters;
}

/// <summary>An argument: an expression and the type that it shall have.</summary>
public class ParameterFVO
{
    public string paramPattern = "";
    public string paramType = "object,int,float,double,bool,string";
}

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

/// <summary>Finds a class by its full name.</summary>
public class GetTypeLogic(ReflectLogicCA record) : LogicBase(record)
{
    private readonly string pattern = record.pattern;

    public override object? ExecuteInner(LogicContext ws, string[] paramStringArr)
    {
        base.ExecuteInner(ws, paramStringArr);
        var name = paramStringArr is [{ Length: > 0 } first, ..] ? pattern.Replace("$param0", first).Replace("$pattern0", first) : pattern;
        var type = typeof(GetTypeLogic).Assembly.GetType(name) ?? FlashCore.getDefinitionByName(name);
        if (ws.isDebug)
            Echo($"获得类{name}{(type is null ? "失败！" : "成功")}");
        return ws.reg = type;
    }
}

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
