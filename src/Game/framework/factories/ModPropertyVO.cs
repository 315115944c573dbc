using System.Xml;

namespace R;

/// <summary>Sums up one row of an array property for the config editor.</summary>
public delegate string ShowArrayDetail(XmlElement row);

/// <summary>Gives the config editor the options of a property.</summary>
public delegate string[] EnumOption(XmlElement row);

/// <summary>One typed property of a record kind. Some fields are only for editors and exporters.</summary>
public class ModPropertyVO
{
    // Evaluated on first access, since most record classes aren't needed at start-up.
    internal Func<(object? First, object? Second)>? declared;
    private (object? First, object? Second) _arguments;

    public FactoryBase? factory;

    /// <summary>The record's field, the element in the data and the key in Lua.</summary>
    public string name = "";

    /// <summary>An <see cref="Enum_System.PropertyType"/>.</summary>
    public int type;

    public string des = "";
    public string memo = "";

    /// <summary>The default; the options of an Enum; the list class of an Array; the node class of a Tree.</summary>
    public object? arg0
    {
        get => Arguments().First;
        set => _arguments = (value, Arguments().Second);
    }

    /// <summary>The default option of an Enum; the row class of an Array.</summary>
    public object? arg1
    {
        get => Arguments().Second;
        set => _arguments = (Arguments().First, value);
    }

    public string etc = "";
    public ShowArrayDetail? showArrayCallBack;
    public EnumOption? enumOption;
    public Action<XmlElement>? onEdit;
    public bool isDarken;
    public string pythonName = "";
    public int pythonType = -1;
    public string arrayDetailArgs = "";

    /// <summary>The properties of the block that an Array or Tree opens.</summary>
    public Dictionary<string, ModPropertyVO>? childVODic;

    /// <summary>False inside a block.</summary>
    public bool isPrimary = true;

    public bool pythondicIgnore;

    private (object? First, object? Second) Arguments()
    {
        if (declared is not { } work)
            return _arguments;
        _arguments = work();
        declared = null;
        return _arguments;
    }

    public ModPropertyVO SetArrayDetailArgs(string value)
    {
        arrayDetailArgs = value;
        return this;
    }

    public ModPropertyVO SetOnEdit(Action<XmlElement> value)
    {
        onEdit = value;
        return this;
    }

    public ModPropertyVO SetIsDarken(bool value)
    {
        isDarken = value;
        return this;
    }

    public ModPropertyVO SetPythonName(string value)
    {
        pythonName = value;
        return this;
    }

    public ModPropertyVO SetPythonType(int value)
    {
        pythonType = value;
        return this;
    }

    public ModPropertyVO SetPythondicIgnore(bool value)
    {
        pythondicIgnore = value;
        return this;
    }
}
