using System.Diagnostics;

namespace QV.Core.Utils;

/// <summary>The name of a calling method, for diagnosis.</summary>
public static class UtilsCaller
{
    // Walking the stack is slow, so it stays off.
    private static readonly bool _collectCaller = false;

    public static string? GetCaller(int iSkipFrames = 1)
    {
        if (!_collectCaller)
            return null;
        var method = new StackFrame(iSkipFrames, false).GetMethod();
        return method == null ? "" : $"{method.DeclaringType?.FullName ?? "Unknown"}:{method.Name}()";
    }
}
