namespace LoomC.DataStruct.Binary;

/// <summary>What a section holds, line by line. Subclasses add their lines in the constructor.</summary>
public class BinarySectionPropertyTable : List<VO_BinarySectionPropertyLine>
{
    public Dictionary<string, int> nameToIndexDic = [];

    /// <summary>The class of sections with this table; null means <see cref="BinarySection"/>.</summary>
    public Type? sectionType;

    public VO_BinarySectionPropertyLine this[string key]
    {
        get => this[IndexOf(key)];
        set => this[IndexOf(key)] = value;
    }

    public bool ContainsKey(string keyName) => nameToIndexDic.ContainsKey(keyName);

    public virtual int addLine(string name, Type? type, int containerLength = 1, bool isRelativeLength = false, string memo = "")
    {
        Add(new() { index = Count, key = name, type = type, length = containerLength, isRelativeLength = isRelativeLength, memo = memo });
        return nameToIndexDic[name] = Count - 1;
    }

    /// <summary>Adds a line whose class each section decides.</summary>
    public virtual int addDynamicTypeLine(string name, int length = 1, bool isRelativeLength = false, string memo = "") =>
        addLine(name, null, length, isRelativeLength, memo);

    public virtual Type? GetLineTypeRealTime(VO_BinarySectionPropertyLine line, BinarySection section) => throw new InvalidOperationException("abstract");

    private int IndexOf(string key) => nameToIndexDic.TryGetValue(key, out var index) ? index : throw new KeyNotFoundException($"{GetType().Name}不包含键{key}");
}
