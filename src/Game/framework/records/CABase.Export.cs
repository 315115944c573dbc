using System.Collections;

namespace R;

public partial class CABase
{
    /// <summary>The record as a Lua table, which is cached unless a refresh is asked for.</summary>
    public ScriptTable GenerateLuaTable(int id, bool isRefresh)
    {
        if (luaTableCache is not null && !isRefresh)
            return luaTableCache;
        var table = GenerateLuaTableNotCache();
        table.Set("id", id);
        return luaTableCache = table;
    }

    public ScriptTable GenerateLuaTableNotCache()
    {
        var lua = CBus.Instance.luaEnv!;
        var table = lua.NewTable();
        var properties = modVO!.propertyList;
        for (var index = 0; index < properties.Count; index++)
        {
            var property = properties[index];
            var value = GetValue(property.name);
            switch ((Enum_System.PropertyType)property.type)
            {
                case Enum_System.PropertyType.SafeNumber:
                    table.Set(property.name, Convert.ToInt64(value ?? 0L) / 10000f);
                    break;
                case Enum_System.PropertyType.Array:
                    var end = factory!.FindArrayEnd(modVO, index, properties.Count);
                    if (value is IList rows)
                        table.Set(property.name, ExportRows(lua, rows, index, end));
                    index = end;
                    break;
                case Enum_System.PropertyType.Tree or Enum_System.PropertyType.SysButton or Enum_System.PropertyType.SysLine:
                    break;
                default:
                    Export(table, property, value);
                    break;
            }
        }
        return table;
    }

    /// <summary>One row of an array property as a Lua table.</summary>
    protected ScriptTable GenerateVOLuaTable(int start, int end, object row)
    {
        var table = CBus.Instance.luaEnv!.NewTable();
        for (var index = start + 1; index < end; index++)
        {
            var property = modVO!.propertyList[index];
            var value = ReflectGetValueFromFVO(row, property.name);
            if (property.type == (int)Enum_System.PropertyType.SafeNumber)
                table.Set(property.name, Convert.ToInt64(value ?? 0L) / 10000.0);
            else
                Export(table, property, value);
        }
        return table;
    }

    protected static object? ReflectGetValueFromFVO(object row, string fieldName) =>
        row is IDictionary<string, object?> map ? map.Get(fieldName) : GetField(row.GetType(), fieldName)?.GetValue(row);

    private ScriptTable ExportRows(LuaEnvironment lua, IList rows, int start, int end)
    {
        var table = lua.NewTable();
        for (var row = 0; row < rows.Count; row++)
            table.Set(row + 1, GenerateVOLuaTable(start, end, rows[row]!));
        return table;
    }

    private static void Export(ScriptTable table, ModPropertyVO property, object? value)
    {
        if (property.name == "")
            return;
        if (value is FactoryOrder order)
        {
            table.Set(property.name, order.id);
            return;
        }
        table.Set(property.name, value);
        // An option is exported as its text and, under a second key, as its index.
        if (property.type == (int)Enum_System.PropertyType.Enum && value?.ToString() is { Length: > 0 } text && property.arg0 is string[] options && Array.IndexOf(options, text) is >= 0 and var index)
            table.Set(property.name + "Int", index);
    }
}
