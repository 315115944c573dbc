namespace as3;

/// <summary>Writes the script runtime's log, from any thread, and reports uncaught errors.</summary>
public static class LMVCRLogDebugger
{
    /// <summary>Whether fatal errors are thrown instead of logged.</summary>
    public static bool strongDebugMode;

    public static void Log(string? str) => Engine.Log.Info(str);

    public static void LogError(string? str) => Engine.Log.Error(str);

    public static void fatalError(Error e)
    {
        if (strongDebugMode)
            throw e;
        Engine.Log.Error("LoomMVC(R)::发生致命错误：" + e.message + "\n" + e.getStackTrace());
    }

    public static void fatalError(string? str)
    {
        if (strongDebugMode)
            throw new Exception(str);
        Engine.Log.Error("LoomMVC(R)::发生致命错误：" + str);
    }

    internal static void CLog(string? v) => Engine.Log.Info(v);

    internal static void CLog(Exception e) => Engine.Log.Error("LoomMVC(C)::异常：" + e.Message + "\n" + e.StackTrace);

    internal static string LogArray(object?[] args) => __ExternWideCast.join(args, "\t");
}
