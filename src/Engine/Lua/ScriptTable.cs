using Lua;

namespace Engine;

/// <summary>A Lua table that C# holds. Whole-number keys count from 1.</summary>
public sealed class ScriptTable
{
    private readonly LuaEnvironment _environment;

    internal ScriptTable(LuaEnvironment environment, LuaTable table)
    {
        _environment = environment;
        Table = table;
    }

    internal LuaTable Table { get; }

    /// <summary>How many entries the list part has.</summary>
    public int Length => Table.ArrayLength;

    public object? this[string key] { get => Get<object>(key); set => Set(key, value); }

    public object? this[long key] { get => Get<object>(key); set => Set(key, value); }

    /// <summary>An entry as a C# type, or the type's default when it is missing.</summary>
    public T? Get<T>(string key) => _environment.FromLua<T>(Table[key]);

    public T? Get<T>(long key) => _environment.FromLua<T>(Table[_environment.LongToLua(key)]);

    /// <summary>The same for a type that is known only now.</summary>
    public object? Get(string key, Type type) => _environment.FromLua(Table[key], type);

    public bool Has(string key) => Table.ContainsKey(key);

    public void Set<T>(string key, T value) => Table[key] = _environment.ToLua(value);

    public void Set<T>(long key, T value) => Table[_environment.LongToLua(key)] = _environment.ToLua(value);

    /// <summary>Lets another table say what operations on this one do.</summary>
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

    /// <summary>All entries with text or number keys, sorted by key.</summary>
    public SortedDictionary<string, object?> ToSortedDictionary()
    {
        var sorted = new SortedDictionary<string, object?>(StringComparer.Ordinal);
        foreach (var (key, value) in Table)
            if (_environment.FromLua<object>(key) is IConvertible and not bool and var name)
                sorted[name.ToString()!] = _environment.FromLua<object>(value);
        return sorted;
    }

    public override bool Equals(object? other) => other is ScriptTable table && table.Table == Table;

    public override int GetHashCode() => Table.GetHashCode();
}
