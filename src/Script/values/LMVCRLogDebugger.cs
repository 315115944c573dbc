namespace as3;

/// <summary>Writes the script runtime's log, from any thread, and reports uncaught errors.</summary>
public static class LMVCRLogDebugger
{
    /// <summary>Whether fatal errors are thrown instead of logged.</summary>
    public static bool strongDebugMode;

    public static void Log(string? message) => Engine.Log.Info(message);

    public static void LogError(string? message) => Engine.Log.Error(message);

    public static void fatalError(Error e)
    {
        if (strongDebugMode)
            throw e;
        Engine.Log.Error("LoomMVC(R)::发生致命错误：" + e.message + "\n" + e.getStackTrace());
    }

    public static void fatalError(string? message)
    {
        if (strongDebugMode)
            throw new Exception(message);
        Engine.Log.Error("LoomMVC(R)::发生致命错误：" + message);
    }

    internal static void CLog(string? message) => Engine.Log.Info(message);

    internal static void CLog(Exception e) => Engine.Log.Error("LoomMVC(C)::异常：" + e.Message + "\n" + e.StackTrace);

    internal static string LogArray(object?[] args) => __ExternWideCast.join(args, "\t");
}
