using System.Collections.Concurrent;

namespace Engine;

/// <summary>Numbers for the names of shader values, so that drawing a frame compares no texts.</summary>
public static class ShaderNames
{
    private static readonly ConcurrentDictionary<string, int> Ids = [];
    private static readonly ConcurrentDictionary<int, string> Names = [];
    private static int last;

    /// <summary>The name's number, the same for as long as the program runs.</summary>
    public static int IdOf(string name)
    {
        if (Ids.TryGetValue(name, out var id))
            return id;
        var next = Interlocked.Increment(ref last);
        Names[next] = name;
        return Ids.GetOrAdd(name, next);
    }

    public static string NameOf(int id) => Names[id];
}
