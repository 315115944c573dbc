using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;

/// <summary>Makes code ready before it is first used. Finding or compiling it would else hold the picture in each new place.</summary>
internal static class CodeAhead
{
    private const string List = "evening.mibc";

    // The list is itself a method, which names each of the others (1 byte and a token of 4) and drops it again.
    private const int Entry = 6;

    private static Task? _preparing;

    /// <summary>Off while the list is written anew, since what is prepared counts as used.</summary>
    public static bool IsOn { get; set; } = true;

    /// <summary>Goes through all methods that an evening uses, on another thread.</summary>
    public static Task Prepare() => _preparing ??= Task.Run(static () =>
    {
        if (!IsOn)
            return;
        using var stream = typeof(CodeAhead).Assembly.GetManifestResourceStream(List)!;
        var list = AssemblyLoadContext.Default.LoadFromStream(stream).ManifestModule;
        var entries = list.GetMethod("Evening")!.GetMethodBody()!.GetILAsByteArray().AsSpan();
        for (; entries.Length > Entry; entries = entries[Entry..])
            Prepare(list, BitConverter.ToInt32(entries[1..]));
    });

    private static void Prepare(Module list, int method)
    {
        try
        {
            RuntimeHelpers.PrepareMethod(list.ModuleHandle.ResolveMethodHandle(method));
        }
        catch (Exception)
        {
            // The list may be older than the code, or come from another system.
        }
    }
}
