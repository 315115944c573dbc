using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;

/// <summary>Precompiles code at the title, since loading and JIT compilation would cause long frames at its first use.</summary>
internal static class CodeAhead
{
    private const string List = "evening.mibc";

    // The list is the code of a method: for each entry ldtoken (an opcode of 1 byte and a token of 4) and pop.
    private const int Entry = 6;

    private static Task<double>? _preparing;
    private static Task _preparingScripts = Task.CompletedTask;
    private static CancellationTokenSource _gameEnd = new();

    /// <summary>Precompiles all methods of the list on another thread, and then all scripts.</summary>
    /// <returns>The share of the list's methods that the program has.</returns>
    public static Task<double> Prepare()
    {
        if (_preparing is null)
        {
            // Read here, since the settings belong to the main thread.
            var scripts = Entrance.ScriptFolder;
            var end = (_gameEnd = new()).Token;
            _preparing = Task.Run(PrepareMethods);
            _preparingScripts = _preparing.ContinueWith(_ => PrepareScripts(scripts, end), end, TaskContinuationOptions.None, TaskScheduler.Default);
        }
        return _preparing;
    }

    /// <summary>Ends the compilation of scripts with their game, whose folder may be deleted next.</summary>
    public static void Stop()
    {
        _gameEnd.Cancel();
        Task.WaitAny(_preparingScripts);
    }

    private static double PrepareMethods()
    {
        using var stream = typeof(CodeAhead).Assembly.GetManifestResourceStream(List)!;
        var list = AssemblyLoadContext.Default.LoadFromStream(stream).ManifestModule;
        return Entries(list, "Evening").Select(method => Prepare(() => list.ModuleHandle.ResolveMethodHandle(method)))
            .Concat(Entries(list, "StaticConstructors").Select(type => Prepare(() => list.ResolveType(type).TypeInitializer!.MethodHandle)))
            .Average(static isFound => isFound ? 1 : 0);
    }

    private static void PrepareScripts(string folder, CancellationToken end)
    {
        using var lua = new LuaEnvironment();
        lua.AddLoader((ref string name) => Entrance.ReadScript(folder, name));
        foreach (var path in Directory.EnumerateFiles(folder, "*.lua", SearchOption.AllDirectories).TakeWhile(_ => !end.IsCancellationRequested))
            lua.CompileAhead(Path.ChangeExtension(Path.GetRelativePath(folder, path), null).Replace('\\', '/'));
        // Warms up pattern matching: after many calls the JIT compiler optimises it, which takes 15 ms.
        lua.Run("(('-'):rep(2000)):gsub('x', '')");
    }

    private static IEnumerable<int> Entries(Module list, string name)
    {
        var code = list.GetMethod(name)!.GetMethodBody()!.GetILAsByteArray()!;
        for (var entry = 0; entry + Entry < code.Length; entry += Entry)
            yield return BitConverter.ToInt32(code, entry + 1);
    }

    private static bool Prepare(Func<RuntimeMethodHandle> find)
    {
        try
        {
            var method = find();
            // Without this call, PrepareMethod skips the first virtual method of a class.
            method.GetFunctionPointer();
            RuntimeHelpers.PrepareMethod(method);
            return true;
        }
        catch (Exception)
        {
            // The list may be older than the program, or come from another platform.
            return false;
        }
    }
}
