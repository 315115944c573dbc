using System.Reflection;

namespace R;

/// <summary>A config record: one row of a factory's data, with a public field for each property it uses.</summary>
public partial class CABase : IShared
{
    /// <summary>The public fields of each record and row class, by name.</summary>
    public static readonly Dictionary<Type, Dictionary<string, FieldInfo>> reflectInfoRootCache = [];

    public string mod = "";

    /// <summary>The global id: the factory's head × 100000 + index.</summary>
    public int id;

    /// <summary>The name that is unique within the factory.</summary>
    public string idCN = "";

    public bool isInformalData;

    /// <summary>Values of properties that the record class has no field for.</summary>
    public Dictionary<string, object?>? extraXml;

    public ModVO? modVO;
    public FactoryBase? factory;

    /// <summary>This class's public fields by name.</summary>
    public Dictionary<string, FieldInfo> CAFieldInfoDic;

    internal ScriptTable? luaTableCache;

    public CABase() => CAFieldInfoDic = FieldsOf(GetType());

    /// <summary>The public fields of a class; where a subclass declares a name again, the subclass's field counts.</summary>
    public static Dictionary<string, FieldInfo> FieldsOf(Type type)
    {
        if (reflectInfoRootCache.TryGetValue(type, out var fields))
            return fields;
        fields = [];
        for (var place = type; place is not null && place != typeof(object); place = place.BaseType)
            foreach (var field in place.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
                fields.TryAdd(field.Name, field);
        return reflectInfoRootCache[type] = fields;
    }

    public static FieldInfo? GetField(Type type, string fieldName) => FieldsOf(type).Get(fieldName);

    public string DebugName() => $"[{idCN}({id})]";

    /// <summary>Runs once after the record was read.</summary>
    public virtual void Init() { }

    /// <summary>Sets a property from text, which is parsed according to the property's type.</summary>
    public virtual void SetValueCompatible(string fieldName, string value)
    {
        var property = factory?.GetMod(mod)?.GetPrimaryPropertyVO(fieldName)
            ?? throw new ArgumentException($"正在修改{DebugName()}不存在的属性[{fieldName}]，属性名称可能写错");
        SetValue(fieldName, (Enum_System.PropertyType)property.type switch
        {
            Enum_System.PropertyType.Int => value == "" ? 0 : int.Parse(value),
            Enum_System.PropertyType.Double => value == "" ? 0.0 : double.Parse(value),
            Enum_System.PropertyType.SafeNumber => value == "" ? 0L : long.Parse(value),
            Enum_System.PropertyType.Bool => value is not ("" or "false" or "False" or "0" or "F" or "f"),
            Enum_System.PropertyType.Factory => new FactoryOrder { id = value == "" ? -1 : int.Parse(value) },
            _ => value,
        });
    }

    /// <summary>Sets a property; if there is no field for it, only the first value is kept.</summary>
    public virtual void SetValue(string fieldName, object? value)
    {
        // Reflection also widens numbers and clears value types.
        if (CAFieldInfoDic.TryGetValue(fieldName, out var field))
            field.SetValue(this, value);
        else
            (extraXml ??= []).TryAdd(fieldName, value);
    }

    public virtual object? GetValue(string fieldName) =>
        CAFieldInfoDic.TryGetValue(fieldName, out var field) ? field.GetValue(this) : extraXml?.Get(fieldName);

    /// <summary>Names the resources that this record needs in battle: those that its fields name.</summary>
    public virtual void GetBattleResPath(PreloadHandler handler) => BattleNeeds.Add(this, handler);

    /// <summary>Creates a product of this record.</summary>
    public Product CreateClass() => modVO!.CreateProduct(this);
}
