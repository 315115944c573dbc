using QV.Core.Extend;
using QV.Core.Logs;
using QV.Core.Logs.Protocol;

namespace QV.Core.Common;

/// <summary>Base class that logs with the class name in front of the message.</summary>
public class ClassExtension
{
    private string? _className;

    protected string ClassName => _className ??= GetType().Name;

    // Information and warnings are logged only through Logger itself, not from here.
    protected void Info(string format, params object?[] args) => SObjectEx.Format(LogLevel.RInfo, format, args);

    protected void Warning(string format, params object?[] args) => SObjectEx.Format(LogLevel.Warning, format, args);

    protected void LInfo(string format, params object?[] args)
    {
        if (SObjectEx.Format(LogLevel.LInfo, format, args) is { } text)
            Logger.LInfo($"[{ClassName}] {text}");
    }

    protected void Error(string format, params object?[] args)
    {
        if (SObjectEx.Format(LogLevel.Error, format, args) is { } text)
            Logger.Error($"[{ClassName}] {text}");
    }

    protected void Fatal(string format, params object?[] args)
    {
        if (SObjectEx.Format(LogLevel.Fatal, format, args) is { } text)
            Logger.Fatal($"[{ClassName}] {text}");
    }
}
