/// <summary>A script in a file of its own.</summary>
public class LogicScriptCA : LogicCA
{
    public string scriptPath = "";
    public string scriptLabel = "";

    /// <summary>A text to run in place of the file's.</summary>
    public string debug_scriptCache = "";
}
