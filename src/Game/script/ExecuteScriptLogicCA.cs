/// <summary>A script whose text is part of the record.</summary>
public class ExecuteScriptLogicCA : LogicCA
{
    [Text("脚本|[10]doString执行的字符串", For = LogicFactory.LuaScript)]
    [Text("脚本|[10]从main标签开始执行，私有堆栈递归不会出错", For = LogicFactory.OwnScript)]
    public string script = "";

    [RegisteredByScripts] public bool ignoreException;
    [RegisteredByScripts] public string debug_scriptCache = "";
}
