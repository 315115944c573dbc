using System.Collections.Concurrent;

namespace Engine;

/// <summary>Ids for the names of shader values, so that drawing compares no strings.</summary>
public static class ShaderNames
{
    private static readonly ConcurrentDictionary<string, int> Ids = [];
    private static readonly ConcurrentDictionary<int, string> Names = [];
    private static int _last;

    /// <summary>The name's id, which doesn't change while the program runs.</summary>
    public static int IdOf(string name)
    {
        if (Ids.TryGetValue(name, out var id))
            return id;
        var next = Interlocked.Increment(ref _last);
        Names[next] = name;
        return Ids.GetOrAdd(name, next);
    }

    public static string NameOf(int id) => Names[id];
}
