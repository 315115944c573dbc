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

    /// <summary>Goes through all scripts, and all methods that an evening uses, on another thread.</summary>
    public static Task Prepare() => _preparing ??= Task.Run(static () =>
    {
        using var stream = typeof(CodeAhead).Assembly.GetManifestResourceStream(List)!;
        var list = AssemblyLoadContext.Default.LoadFromStream(stream).ManifestModule;
        foreach (var method in Entries(list, "Evening"))
            Prepare(() => list.ModuleHandle.ResolveMethodHandle(method));
        foreach (var type in Entries(list, "StaticConstructors"))
            Prepare(() => list.ResolveType(type).TypeInitializer!.MethodHandle);
        PrepareScripts();
    });

    private static void PrepareScripts()
    {
        using var lua = new LuaEnvironment();
        lua.AddLoader(Entrance.FindScript);
        foreach (var module in Entrance.Scripts)
            lua.CompileAhead(module);
        // What searches texts is compiled once more, and for 15 ms, as soon as it has run for a while.
        lua.Run("(('-'):rep(2000)):gsub('x', '')");
    }

    private static IEnumerable<int> Entries(Module list, string name)
    {
        var code = list.GetMethod(name)!.GetMethodBody()!.GetILAsByteArray()!;
        for (var entry = 0; entry + Entry < code.Length; entry += Entry)
            yield return BitConverter.ToInt32(code, entry + 1);
    }

    private static void Prepare(Func<RuntimeMethodHandle> find)
    {
        try
        {
            var method = find();
            // Without an address, the runtime passes over the first virtual method of a class.
            method.GetFunctionPointer();
            RuntimeHelpers.PrepareMethod(method);
        }
        catch (Exception)
        {
            // The list may be older than the code, or come from another system.
        }
    }
}
