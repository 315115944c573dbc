namespace R;

public partial class FactoryBase
{
    // Set while properties of an array or tree block are being registered.
    private string[]? _mods;
    private string? _arrayKey;

    public ModVO? GetMod(string name) => _modsByName.Get(name);

    /// <summary>
    /// Registers the properties: those of every record, then what the fields of the kinds' records declare. Factories add what
    /// kinds share in other ways.
    /// </summary>
    public virtual void RegProperties()
    {
        RegIdentity();
        RegFields();
    }

    public void InitRegProperty()
    {
        RegProperties();
        GoBehind(null, "");
        RegProperty((string[]?)null, "", Enum_System.PropertyType.SysLine, "下面是用Lua增加的配置");
    }

    /// <summary>Registers what every record has; it comes first in every kind.</summary>
    protected void RegIdentity()
    {
        RegProperty((string[]?)null, "idCN", Enum_System.PropertyType.String, "中文ID");
        RegProperty((string[]?)null, "id", Enum_System.PropertyType.Int, "唯一ID").SetIsDarken(true);
        RegProperty((string[]?)null, "mod", Enum_System.PropertyType.Enum, "模型", ModNames.ToArray());
        RegProperty((string[]?)null, "isInformalData", Enum_System.PropertyType.Bool, "非正式数据|用于测试或未确认，不需要翻译", "False");
    }

    /// <summary>Adds a kind whose records Lua reads.</summary>
    public void RegModOutside(string name) => RegMod(name, null, typeof(DynamicCA));

    public void RegModsOutside(ScriptTable names)
    {
        foreach (var name in names.ToList<string>())
            RegModOutside(name);
    }

    /// <summary>Adds a property from Lua. Kinds are separated by commas; without any, the open block's or all kinds get it.</summary>
    public ModPropertyVO RegPropertyOutside(
        string modNames, string name, string type, string label, object? arg0 = null, object? arg1 = null,
        bool isDarken = false, string pythonName = "", int pythonType = -1, string arrayDetailArgs = "", bool pythondicIgnore = false)
    {
        var kind = Enum.Parse<Enum_System.PropertyType>(type);
        if (arg0 is "")
            arg0 = null;
        if (kind == Enum_System.PropertyType.Enum && arg0 is string options)
            arg0 = options.Split('#');
        // Lua may give the default as a number or flag instead of a text.
        if (arg0 is long or double or bool)
            arg0 = arg0.ToString();
        return RegProperty(SplitMods(modNames) ?? _mods, name, kind, label, arg0, arg1, null, null, isDarken, pythonName, pythonType, arrayDetailArgs, pythondicIgnore);
    }

    /// <summary>The key of a property by its label; a key passes through unchanged.</summary>
    public string GetPropertyKeyByDes(string labelOrKey, ModVO mod)
    {
        for (var index = mod.propertyList.Count - 1; index >= 0; index--)
        {
            var property = mod.propertyList[index];
            if (property.isPrimary && property.des.Split('|')[0] == labelOrKey)
                return property.name;
        }
        return labelOrKey;
    }

    public string GetPropertyKeyByDes(string labelOrKey, string modName) => GetPropertyKeyByDes(labelOrKey, GetMod(modName)!);

    protected void RegMod(string name, Type? classType, Type caType)
    {
        if (!_modsByName.ContainsKey(name))
            _modNames.Add(name);
        _modsByName[name] = new ModVO { classType = classType, caType = caType };
    }

    /// <summary>Registers a property for the open block's kinds, or for all kinds.</summary>
    protected ModPropertyVO RegProperty(
        string name, Enum_System.PropertyType type, string label, object? arg0 = null, object? arg1 = null,
        ShowArrayDetail? callBack = null, EnumOption? enumOption = null, bool isDarken = false, string pythonName = "", int pythonType = -1,
        string arrayDetailArgs = "", bool pythondicIgnore = false) =>
        RegProperty(_mods, name, type, label, arg0, arg1, callBack, enumOption, isDarken, pythonName, pythonType, arrayDetailArgs, pythondicIgnore);

    protected ModPropertyVO RegProperty(
        string modNames, string name, Enum_System.PropertyType type, string label, object? arg0 = null, object? arg1 = null,
        ShowArrayDetail? callBack = null, EnumOption? enumOption = null, bool isDarken = false, string pythonName = "", int pythonType = -1,
        string arrayDetailArgs = "", bool pythondicIgnore = false) =>
        RegProperty(SplitMods(modNames), name, type, label, arg0, arg1, callBack, enumOption, isDarken, pythonName, pythonType, arrayDetailArgs, pythondicIgnore);

    protected internal ModPropertyVO RegProperty(
        string[]? modNames, string name, Enum_System.PropertyType type, string label, object? arg0 = null, object? arg1 = null,
        ShowArrayDetail? callBack = null, EnumOption? enumOption = null, bool isDarken = false, string pythonName = "", int pythonType = -1,
        string arrayDetailArgs = "", bool pythondicIgnore = false)
    {
        var parts = label.Split('|');
        var property = new ModPropertyVO
        {
            factory = this,
            name = name,
            type = (int)type,
            des = parts.Length < 2 ? label : parts[0],
            memo = parts.Length < 2 ? "程序员很懒，没有写注释" : parts[1],
            etc = parts.Length > 2 ? parts[2] : "",
            arg0 = arg0,
            arg1 = arg1,
            showArrayCallBack = callBack,
            enumOption = enumOption,
            isDarken = isDarken,
            pythonName = pythonName,
            pythonType = pythonType,
            arrayDetailArgs = arrayDetailArgs,
            pythondicIgnore = pythondicIgnore,
        };
        var targets = _mods ?? modNames;
        var mods = targets is null ? [.. _modNames.Select(mod => _modsByName[mod])] : targets.Select(mod => _modsByName[mod]).ToArray();
        if (_arrayKey is not null)
        {
            property.isPrimary = false;
            foreach (var mod in mods)
                mod.GetPrimaryPropertyVO(_arrayKey)!.childVODic![name] = property;
        }
        if (type is Enum_System.PropertyType.Array or Enum_System.PropertyType.Tree)
        {
            _mods = targets;
            _arrayKey = name;
            property.childVODic = [];
        }
        if (name == "end")
        {
            _mods = null;
            _arrayKey = null;
        }
        foreach (var mod in mods)
            mod.Add(property);
        return property;
    }

    private static string[]? SplitMods(string modNames) => modNames == "" ? null : modNames.Split(',', '，');
}
