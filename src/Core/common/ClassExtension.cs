using QV.Core.Extend;
using QV.Core.Logs;
using QV.Core.Logs.Protocol;

namespace QV.Core.Common;

/// <summary>Base of the library's working classes: logging with the class name before the message.</summary>
public class ClassExtension
{
    private string? _className;

    protected string ClassName => _className ??= GetType().Name;

    // Information and warnings stay silent; they reach the log only through Logger itself.
    protected void Info(string iFormat, params object?[] iArgs) => SObjectEx.Format(LogLevel.RInfo, iFormat, iArgs);

    protected void Warning(string iFormat, params object?[] iArgs) => SObjectEx.Format(LogLevel.Warning, iFormat, iArgs);

    protected void LInfo(string iFormat, params object?[] iArgs)
    {
        if (SObjectEx.Format(LogLevel.LInfo, iFormat, iArgs) is { } text)
            Logger.LInfo($"[{ClassName}] {text}");
    }

    protected void Error(string iFormat, params object?[] iArgs)
    {
        if (SObjectEx.Format(LogLevel.Error, iFormat, iArgs) is { } text)
            Logger.Error($"[{ClassName}] {text}");
    }

    protected void Fatal(string iFormat, params object?[] iArgs)
    {
        if (SObjectEx.Format(LogLevel.Fatal, iFormat, iArgs) is { } text)
            Logger.Fatal($"[{ClassName}] {text}");
    }
}
