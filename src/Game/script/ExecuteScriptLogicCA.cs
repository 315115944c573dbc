/// <summary>A script that stands in the record.</summary>
public class ExecuteScriptLogicCA : LogicCA
{
    public bool ignoreException;
    public string script = "";
    public string debug_scriptCache = "";
}
