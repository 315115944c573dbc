using as3;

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
