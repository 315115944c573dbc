namespace R;

/// <summary>
/// Registers properties that no field can declare, one readable line for each. Labels may end with "|" and a tooltip. The
/// properties are appended, or inserted after a given one.
/// </summary>
public readonly struct ModSchema
{
    private readonly FactoryBase _factory;
    private readonly string[]? _mods;
    private readonly bool _isExported;

    public ModSchema(FactoryBase factory, string modNames, bool isExported = true, string after = "")
    {
        _factory = factory;
        _isExported = isExported;
        _mods = modNames == "" ? null : modNames.Split(',');
        factory.GoBehind(_mods, after);
    }

    public ModPropertyVO Whole(string key, string label, object? otherwise = null) => Add(key, Enum_System.PropertyType.Int, label, otherwise);

    public ModPropertyVO Number(string key, string label, object? otherwise = null) => Add(key, Enum_System.PropertyType.Double, label, otherwise);

    public ModPropertyVO Flag(string key, string label, object? otherwise = null) => Add(key, Enum_System.PropertyType.Bool, label, otherwise);

    public ModPropertyVO Word(string key, string label, string? otherwise = null) => Add(key, Enum_System.PropertyType.String, label, otherwise);

    /// <summary>A picture's path; the size is what the editor expects.</summary>
    public ModPropertyVO Picture(string key, string label, string? size = null) => Add(key, Enum_System.PropertyType.Png, label, null, size);

    public ModPropertyVO Choice(string key, string label, string[] options, string? otherwise = null) => Add(key, Enum_System.PropertyType.Enum, label, options, otherwise);

    public ModPropertyVO Choice<T>(string key, string label, string? otherwise = null) where T : struct, Enum => Choice(key, label, Enum.GetNames<T>(), otherwise);

    /// <summary>Another factory's record; the editor offers those of one kind when it is given.</summary>
    public ModPropertyVO Reference(string key, string label, string factoryName, string? mod = null) => Add(key, Enum_System.PropertyType.Factory, label, factoryName, mod);

    /// <summary>Opens a list whose rows hold the properties up to <see cref="End"/>.</summary>
    public ModPropertyVO List<T>(string key, string label, string columns = "", ShowArrayDetail? summary = null) where T : class, new() =>
        Add(key, Enum_System.PropertyType.Array, label, typeof(List<T>), typeof(T), columns, summary);

    /// <summary>Opens a list whose rows are maps.</summary>
    public ModPropertyVO ListOfMaps(string key, string label, string columns = "", ShowArrayDetail? summary = null) =>
        Add(key, Enum_System.PropertyType.Array, label, null, null, columns, summary);

    /// <summary>Opens a tree whose nodes hold the properties up to <see cref="End"/>.</summary>
    public ModPropertyVO Tree<T>(string key, string label) where T : TreeNodeBase, new() => Add(key, Enum_System.PropertyType.Tree, label, typeof(T));

    public ModPropertyVO End() => Add("end", Enum_System.PropertyType.String, "");

    /// <summary>A title between groups of properties in the editor.</summary>
    public ModPropertyVO Line(string label, string key = "") => Add(key, Enum_System.PropertyType.SysLine, label);

    /// <summary>A button in the editor.</summary>
    public ModPropertyVO Button(string label, string key = "") => Add(key, Enum_System.PropertyType.SysButton, label);

    private ModPropertyVO Add(string key, Enum_System.PropertyType type, string label, object? arg0 = null, object? arg1 = null, string columns = "", ShowArrayDetail? summary = null) =>
        _factory.RegProperty(_mods, key, type, label, arg0, arg1, summary, arrayDetailArgs: columns, pythondicIgnore: !_isExported);
}
