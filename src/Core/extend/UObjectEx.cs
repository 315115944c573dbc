using Engine;

namespace QV.Core.Extend;

/// <summary>Logging for the engine's objects, with the class name before the message.</summary>
public static class UObjectEx
{
    public static void Info(this Living iScript, string iFormat, params object?[] iArgs) => SObjectEx.Info(iScript, iFormat, iArgs);

    public static void LInfo(this Living iScript, string iFormat, params object?[] iArgs) => SObjectEx.LInfo(iScript, iFormat, iArgs);

    public static void Warning(this Living iScript, string iFormat, params object?[] iArgs) => SObjectEx.Warning(iScript, iFormat, iArgs);

    public static void Error(this Living iScript, string iFormat, params object?[] iArgs) => SObjectEx.Error(iScript, iFormat, iArgs);

    public static void Fatal(this Living iScript, string iFormat, params object?[] iArgs) => SObjectEx.Fatal(iScript, iFormat, iArgs);
}
