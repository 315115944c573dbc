using Engine;

namespace QV.Core.Extend;

/// <summary>Logging for the engine's objects, with the class name before the message.</summary>
public static class UObjectEx
{
    public static void Info(this Living script, string format, params object?[] args) => SObjectEx.Info(script, format, args);

    public static void LInfo(this Living script, string format, params object?[] args) => SObjectEx.LInfo(script, format, args);

    public static void Warning(this Living script, string format, params object?[] args) => SObjectEx.Warning(script, format, args);

    public static void Error(this Living script, string format, params object?[] args) => SObjectEx.Error(script, format, args);

    public static void Fatal(this Living script, string format, params object?[] args) => SObjectEx.Fatal(script, format, args);
}
