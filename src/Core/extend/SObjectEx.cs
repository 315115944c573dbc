using QV.Core.Logs;
using QV.Core.Logs.Protocol;

namespace QV.Core.Extend;

/// <summary>Logging for any object, with its class name before the message.</summary>
public static class SObjectEx
{
    // Information and warnings stay silent; they reach the log only through Logger itself.
    public static void Info(this object iScript, string iFormat, params object?[] iArgs) => Format(LogLevel.RInfo, iFormat, iArgs);

    public static void Warning(this object iScript, string iFormat, params object?[] iArgs) => Format(LogLevel.Warning, iFormat, iArgs);

    public static void LInfo(this object iScript, string iFormat, params object?[] iArgs)
    {
        if (Format(LogLevel.LInfo, iFormat, iArgs) is { } text)
            Logger.LInfo(Named(iScript, text));
    }

    public static void Error(this object iScript, string iFormat, params object?[] iArgs)
    {
        if (Format(LogLevel.Error, iFormat, iArgs) is { } text)
            Logger.Error(Named(iScript, text));
    }

    public static void Fatal(this object iScript, string iFormat, params object?[] iArgs)
    {
        if (Format(LogLevel.Fatal, iFormat, iArgs) is { } text)
            Logger.Fatal(Named(iScript, text));
    }

    internal static string? Format(LogLevel level, string format, object?[] args) =>
        Logger.LogLevel > level ? null : string.Format(System.Globalization.CultureInfo.InvariantCulture, format, args);

    private static string Named(object script, string text) => $"[{script.GetType().Name}] {text}";
}
