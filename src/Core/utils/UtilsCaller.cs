using System.Diagnostics;

namespace QV.Core.Utils;

/// <summary>The name of the calling method, for diagnostics.</summary>
public static class UtilsCaller
{
    // Walking the stack is slow, so it stays off.
    private static readonly bool CollectCaller = false;

    public static string? GetCaller(int skipFrames = 1)
    {
        if (!CollectCaller)
            return null;
        var method = new StackFrame(skipFrames, false).GetMethod();
        return method == null ? "" : $"{method.DeclaringType?.FullName ?? "Unknown"}:{method.Name}()";
    }
}
