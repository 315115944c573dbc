using QV.Core.Logs;
using QV.Core.Logs.Protocol;

namespace QV.Core.Extend;

/// <summary>Logging for any object, with its class name before the message.</summary>
public static class SObjectEx
{
    // Information and warnings are logged only through Logger itself, not from here.
    public static void Info(this object script, string format, params object?[] args) => Format(LogLevel.RInfo, format, args);

    public static void Warning(this object script, string format, params object?[] args) => Format(LogLevel.Warning, format, args);

    public static void LInfo(this object script, string format, params object?[] args)
    {
        if (Format(LogLevel.LInfo, format, args) is { } text)
            Logger.LInfo(Named(script, text));
    }

    public static void Error(this object script, string format, params object?[] args)
    {
        if (Format(LogLevel.Error, format, args) is { } text)
            Logger.Error(Named(script, text));
    }

    public static void Fatal(this object script, string format, params object?[] args)
    {
        if (Format(LogLevel.Fatal, format, args) is { } text)
            Logger.Fatal(Named(script, text));
    }

    private static string? Format(LogLevel level, string format, object?[] args) =>
        Logger.LogLevel > level ? null : string.Format(System.Globalization.CultureInfo.InvariantCulture, format, args);

    private static string Named(object script, string text) => $"[{script.GetType().Name}] {text}";
}
