using System.Collections;

namespace LoomC.DataStruct.Binary;

/// <summary>A node of a section file: the values that its table lists, read on first access.</summary>
public partial class BinarySection(BinarySectionPropertyTable propertyTable, BinarySectionContext? context)
{
    /// <summary>Children are always read at once.</summary>
    public static bool debuging;

    /// <summary>The length of the body.</summary>
    public int size;

    /// <summary>Where the body begins in the file.</summary>
    public long globalPositionOffset;

    public BinarySectionContext context = context!;
    public BinarySectionPropertyTable table = propertyTable;

    /// <summary>The values by key; none until they are read or set.</summary>
    public Dictionary<string, object?>? data;

    public BinarySection? parent;
    public Dictionary<string, object?>? dicCache;

    public string? Key => GetValue<string>("key");

    public object? Value => GetValue("value");

    public virtual object? this[string key] => Read()[key];

    public virtual object? GetValue(string name)
    {
        CheckKey(name, $"BinarySection::无法从属性表[{table.GetType().Name}]中未注册的属性键[{name}]获值，请检查键名和大小写。");
        return Read().GetValueOrDefault(name);
    }

    public virtual object? GetValue(int index) => Read().GetValueOrDefault(table[index].key);

    public virtual T? GetValue<T>(string name) => GetValue(name) is { } value ? (T)value : default;

    public virtual T? GetValue<T>(int index) => GetValue(index) is { } value ? (T)value : default;

    public virtual BinarySection? GetChild(string childName) => GetValue<BinarySection>(childName);

    public virtual BinarySection? GetChild(int index) => GetValue<BinarySection>(index);

    public virtual object? GetArrayItemValue(int index) => GetChild(index)!.Value;

    /// <summary>Reads the section as a map of entries: its second line lists sections with a "key" and a "value".</summary>
    public virtual object? GetDictionaryItemValue(string key, bool useCache)
    {
        if (useCache)
            return (dicCache ??= GenerateValueDictionary("key", "value"))[key];
        foreach (var entry in Entries())
            if (entry.Key == key)
                return entry.Value;
        return null;
    }

    public virtual T? GetDictionaryItemValue<T>(string key, bool useCache) => (T?)GetDictionaryItemValue(key, useCache);

    public Dictionary<string, object?> GenerateValueDictionary(string keyName, string valueName)
    {
        var values = new Dictionary<string, object?>();
        foreach (var entry in Entries())
            values[entry.GetValue<string>(keyName)!] = entry.GetValue("value");
        return values;
    }

    public Dictionary<string, BinarySection> GenerateDictionary(string keyName)
    {
        var sections = new Dictionary<string, BinarySection>();
        foreach (var entry in Entries())
            sections[entry.GetValue<string>(keyName)!] = entry;
        return sections;
    }

    public virtual void SetValue(int index, object? value) => (data ??= new(table.Count))[table[index].key] = value;

    public void SetValue(string key, object? value)
    {
        CheckKey(key, $"BinarySection::无法向属性表[{table.GetType().Name}]中未注册的属性键[{key}]赋值，请检查键名和大小写。");
        (data ??= new(table.Count))[key] = value;
    }

    /// <summary>Creates a child for a line that holds sections.</summary>
    public BinarySection CreateSection(int index) => AddChild(table[index]);

    public BinarySection CreateSection(string key)
    {
        CheckKey(key, $"BinarySection::无法凭属性表[{table.GetType().Name}]中未注册的属性键[{key}]生成Section，请检查键名和大小写。");
        return CreateSection(table.nameToIndexDic[key]);
    }

    /// <summary>Keeps a new child as the line's value, or at the end of its list.</summary>
    private BinarySection AddChild(VO_BinarySectionPropertyLine line)
    {
        data ??= new(table.Count);
        var type = LineType(line);
        if (type?.IsAssignableTo(typeof(BinarySectionPropertyTable)) != true)
            throw new InvalidOperationException($"BinarySection::键{line.key}的类型是{type}，无法使用CreateSection方法，请改用SetValue");
        var child = MakeChild(type);
        child.parent = this;
        if (!line.isRelativeLength && line.length == 1)
            data[line.key] = child;
        else
        {
            if (data.GetValueOrDefault(line.key) is not List<object?> list)
                data[line.key] = list = [];
            list.Add(child);
        }
        return child;
    }

    /// <summary>Creates a child with the table of the given class, as the section class that the table names.</summary>
    protected virtual BinarySection MakeChild(Type type)
    {
        var childTable = context.GetTableByType(type)!;
        return childTable.sectionType is { } kind ? (BinarySection)Activator.CreateInstance(kind, childTable, context)! : new BinarySection(childTable, context);
    }

    /// <summary>The class of a line's values in this section.</summary>
    private Type? LineType(VO_BinarySectionPropertyLine line) => line.type ?? table.GetLineTypeRealTime(line, this);

    private IEnumerable<BinarySection> Entries() => ((IEnumerable)GetValue(1)!).Cast<BinarySection>();

    private Dictionary<string, object?> Read() => data ?? ReadData();

    private void CheckKey(string key, string message)
    {
        if (!table.ContainsKey(key))
            throw new KeyNotFoundException(message);
    }
}
