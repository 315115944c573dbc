using as3;

/// <summary>Logic written as expressions.</summary>
public class ReflectLogicCA : LogicCA
{
    [Property("表达式|通用语法表达式", For = LogicFactory.Expressions)]
    [Property("条件表达式|通用语法，如果成立才会执行下面其中一个。为空时读上一步结果是否是真", For = LogicFactory.Conditional)]
    public string pattern = "";

    /// <summary>The member that is set or called.</summary>
    [Property("属性键|被赋值的属性名称", For = LogicFactory.Assignment)]
    [Property("调用方法|被调用的方法名称", For = LogicFactory.Call)]
    public string callee = "";

    [Property("参数列表|可以使用通用语法表达式", For = LogicFactory.Call, Columns = "paramType#paramPattern")] public List<ParameterFVO>? parameters;

    [Property("值|修改成此值，可以使用通用语法表达式", For = LogicFactory.Assignment)]
    [Property("为真时|通用语法", For = LogicFactory.Conditional)]
    public string pattern2 = "";

    [Property("为假时|通用语法", For = LogicFactory.Conditional)] public string pattern3 = "";
}

/// <summary>An argument: an expression and the type to which its value is converted.</summary>
public class ParameterFVO
{
    [Choice("参数类型|计算参数表达式后应得到的类型|" + LogicCA.TypeNames, LogicCA.Types)] public string paramType = "object";
    [Property("参数表达式|通用语法")] public string paramPattern = "";
}

/// <summary>Calls a method on the result of its expression.</summary>
public class CallPropertyLogic(ReflectLogicCA record) : PatternLogic(record)
{
    private readonly string _callee = record.callee;
    private readonly List<ParameterFVO> _parameters = record.parameters ?? [];

    public override object? ExecuteInner(LogicContext run, string[] parameters)
    {
        var target = base.ExecuteInner(run, parameters);
        var result = FRef.callProperty(target, _callee, [.. _parameters.Select(parameter => run.Eval(parameter.paramPattern, parameter.paramType))]);
        if (run.isDebug)
            Echo("调用方法返回" + Text(result));
        return result;
    }
}

/// <summary>Finds a class by its full name.</summary>
public class GetTypeLogic(ReflectLogicCA record) : LogicBase(record)
{
    private readonly string _pattern = record.pattern;

    public override object? ExecuteInner(LogicContext run, string[] parameters)
    {
        base.ExecuteInner(run, parameters);
        var name = parameters is [{ Length: > 0 } first, ..] ? _pattern.Replace("$param0", first).Replace("$pattern0", first) : _pattern;
        var type = Type.GetType(name) ?? FlashCore.getDefinitionByName(name);
        if (run.isDebug)
            Echo($"获得类{name}{(type is null ? "失败！" : "成功")}");
        return run.reg = type;
    }
}

/// <summary>Sets a member of the result of its expression.</summary>
public class SetPropertyLogic(ReflectLogicCA record) : PatternLogic(record)
{
    private readonly string _callee = record.callee;
    private readonly string _valuePattern = record.pattern2;

    public override object? ExecuteInner(LogicContext run, string[] parameters)
    {
        var target = base.ExecuteInner(run, parameters);
        var value = run.Eval(_valuePattern, "object");
        if (run.isDebug)
            Echo($"修改属性{_callee} = {Text(value)}");
        FRef.setProperty(target, _callee, value);
        return target;
    }
}
