using Lua;

namespace Engine;

/// <summary>A reference to a Lua table. Integer keys start at 1.</summary>
public sealed class ScriptTable
{
    private readonly LuaEnvironment _environment;

    internal ScriptTable(LuaEnvironment environment, LuaTable table)
    {
        _environment = environment;
        Table = table;
    }

    internal LuaTable Table { get; }

    /// <summary>The number of entries in the list part.</summary>
    public int Length => Table.ArrayLength;

    public object? this[string key] { get => Get<object>(key); set => Set(key, value); }

    public object? this[long key] { get => Get<object>(key); set => Set(key, value); }

    /// <summary>An entry as a C# type, or the type's default when it is missing.</summary>
    public T? Get<T>(string key) => _environment.FromLua<T>(Table[key]);

    public T? Get<T>(long key) => _environment.FromLua<T>(Table[_environment.LongToLua(key)]);

    /// <summary>The same for a type that is only known at run time.</summary>
    public object? Get(string key, Type type) => _environment.FromLua(Table[key], type);

    public bool Has(string key) => Table.ContainsKey(key);

    public void Set<T>(string key, T value) => Table[key] = _environment.ToLua(value);

    public void Set<T>(long key, T value) => Table[_environment.LongToLua(key)] = _environment.ToLua(value);

    /// <summary>Sets the table whose metamethods define the operations on this one.</summary>
    public void SetMetatable(ScriptTable? metatable) => Table.Metatable = metatable?.Table;

    public void Remove(string key) => Table[key] = LuaValue.Nil;

    /// <summary>The list part as a C# list.</summary>
    public List<T> ToList<T>()
    {
        var list = new List<T>(Length);
        for (var index = 1; index <= Length; index++)
            list.Add(_environment.FromLua<T>(Table[index])!);
        return list;
    }

    /// <summary>All entries, in no particular order.</summary>
    public IEnumerable<(object Key, object? Value)> Entries
    {
        get
        {
            foreach (var (key, value) in Table)
                yield return (_environment.FromLua<object>(key)!, _environment.FromLua<object>(value));
        }
    }

    /// <summary>All entries with text or number keys, sorted by key.</summary>
    public SortedDictionary<string, object?> ToSortedDictionary()
    {
        var sorted = new SortedDictionary<string, object?>(StringComparer.Ordinal);
        foreach (var (key, value) in Entries)
            if (key is IConvertible and not bool)
                sorted[key.ToString()!] = value;
        return sorted;
    }

    public override bool Equals(object? other) => other is ScriptTable table && table.Table == Table;

    public override int GetHashCode() => Table.GetHashCode();
}
