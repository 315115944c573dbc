using System.Collections;

namespace R;

public partial class FactoryBase
{
    /// <summary>Reads one row into a new record of the kind's class.</summary>
    public CABase Deserialize(ConfigRow item, ModVO mod)
    {
        var ca = (CABase)New(mod.caType);
        ca.id = item.Id;
        ca.idCN = item.IdCN;
        var properties = mod.propertyList;
        for (var index = 0; index < properties.Count; index++)
        {
            var property = properties[index];
            if (property.name is "" or "id" or "idCN")
                continue;
            try
            {
                ca.SetValue(property.name, DeserializeArrayItemValue(property, item.Child(property.name), mod, ref index, properties.Count, "ca", ca.id, "", -1));
            }
            catch (Exception failure) when (failure is FormatException or OverflowException or InvalidCastException or ArgumentException)
            {
                throw new FormatException($"{alias}.xml {ca.DebugName()} {property.name}: {failure.Message}", failure);
            }
        }
        ca.modVO = mod;
        ca.factory = this;
        return ca;
    }

    /// <summary>The value of one property from its element; moves past the block of an array or tree.</summary>
    public object? DeserializeArrayItemValue(ModPropertyVO property, ConfigRow? node, ModVO mod, ref int index, int endIndex, string targetType, int caId, string arrayName, int arrayIndex)
    {
        var text = node?.InnerText;
        switch ((Enum_System.PropertyType)property.type)
        {
            case Enum_System.PropertyType.Int:
                return string.IsNullOrEmpty(text) ? GetDefaultValue(property) : int.Parse(text);
            case Enum_System.PropertyType.Double:
                return string.IsNullOrEmpty(text) ? GetDefaultValue(property) : double.Parse(text);
            case Enum_System.PropertyType.Bool:
                return string.IsNullOrEmpty(text) ? GetDefaultValue(property) : bool.Parse(text);
            case Enum_System.PropertyType.SafeNumber or Enum_System.PropertyType.Long:
                return string.IsNullOrEmpty(text) ? GetDefaultValue(property) : long.Parse(text);
            case Enum_System.PropertyType.Factory:
                return new FactoryOrder { id = string.IsNullOrEmpty(text) ? -1 : int.Parse(text) };
            case Enum_System.PropertyType.Array:
                var start = index;
                index = FindArrayEnd(mod, start, endIndex);
                var list = (IList)New(property.arg0 as Type ?? typeof(List<Dictionary<string, object?>>));
                if (node is not null)
                    DeserializeArray(node, list, mod, start, index, targetType, caId);
                return list;
            case Enum_System.PropertyType.Tree:
                var first = index;
                index = FindArrayEnd(mod, first, endIndex);
                return node is null ? null : DeserializeTree(node, (Type)property.arg0!, mod, first, index, targetType);
            case Enum_System.PropertyType.StringT or Enum_System.PropertyType.TextT:
                if (text is not null && _languageManager is { } languages && !languages.IsChineseSimplified()
                    && languages.GetValue(alias, caId, property.name, arrayName, arrayIndex) is { Length: > 0 } translated)
                    return translated;
                return text ?? GetDefaultValue(property);
            case Enum_System.PropertyType.SysButton or Enum_System.PropertyType.SysLine or Enum_System.PropertyType.Array_Item_VO:
                return null;
            case > Enum_System.PropertyType.Long:
                throw new FormatException("格式错误无法解析");
            default:
                return text ?? GetDefaultValue(property);
        }
    }

    /// <summary>Fills a list with one row for each "_item" element.</summary>
    public void DeserializeArray(ConfigRow node, IList list, ModVO mod, int start, int end, string targetType, int caId)
    {
        var rowType = mod.propertyList[start].arg1 as Type;
        var rowIndex = 0;
        foreach (var item in node.Children)
        {
            if (item.Name != "_item")
                continue;
            var row = rowType is null ? new Dictionary<string, object?>() : New(rowType);
            for (var index = start + 1; index < end; index++)
            {
                var property = mod.propertyList[index];
                var element = item.Child(property.name);
                var value = element is null ? GetDefaultValue(property) : DeserializeArrayItemValue(property, element, mod, ref index, end, targetType, caId, node.Name, rowIndex);
                setValueToVO(row, property.name, value);
            }
            list.Add(row);
            rowIndex++;
        }
    }

    /// <summary>Builds a tree from "_item" elements in pre-order; an empty one closes the node that is open.</summary>
    public TreeNodeBase? DeserializeTree(ConfigRow node, Type nodeType, ModVO mod, int start, int end, string targetType)
    {
        TreeNodeBase? root = null;
        TreeNodeBase? current = null;
        foreach (var item in node.Children)
        {
            if (item.Name != "_item")
                continue;
            if (item.Children.Count == 0)
            {
                current = current is null ? throw new FormatException("a tree closes more nodes than it opens") : current.parent;
                continue;
            }
            var made = (TreeNodeBase)New(nodeType);
            for (var index = start + 1; index < end; index++)
            {
                var property = mod.propertyList[index];
                if (item.Child(property.name) is { } element)
                    setValueToVO(made, property.name, DeserializeArrayItemValue(property, element, mod, ref index, end, targetType, 0, "", -1));
            }
            root ??= made;
            current?.childList.Add(made);
            made.parent = current;
            current = made;
        }
        return root;
    }

    /// <summary>The default value of a property.</summary>
    public static object? GetDefaultValue(ModPropertyVO property) => (Enum_System.PropertyType)property.type switch
    {
        Enum_System.PropertyType.Int => int.TryParse(DefaultNumber(property), out var number) ? number : 0,
        Enum_System.PropertyType.Double => double.TryParse(DefaultNumber(property), out var number) ? number : 0.0,
        Enum_System.PropertyType.SafeNumber => long.TryParse(DefaultNumber(property), out var number) ? number * SafeMath.safeNumberTime : 0L,
        Enum_System.PropertyType.Long => long.TryParse(DefaultNumber(property), out var number) ? number : 0L,
        Enum_System.PropertyType.Bool => property.arg0 is bool flag ? flag : property.arg0 is string { Length: > 0 } text && bool.Parse(text),
        Enum_System.PropertyType.Enum => property.arg1?.ToString() ?? ((string[])property.arg0!)[0],
        Enum_System.PropertyType.Factory => new FactoryOrder { id = -1 },
        Enum_System.PropertyType.Array or Enum_System.PropertyType.Tree => null,
        > Enum_System.PropertyType.Long => null,
        _ => property.arg0?.ToString() ?? "",
    };

    /// <summary>The index of the block's closing "end", or -1.</summary>
    public int FindArrayEnd(ModVO mod, int start, int end)
    {
        for (var index = start + 1; index < end; index++)
            if (mod.propertyList[index].name == "end")
                return index;
        return -1;
    }

    /// <summary>Sets a value of a row or tree node, which may be a map.</summary>
    public void setValueToVO(object target, string fieldName, object? value)
    {
        if (CABase.FieldsOf(target.GetType()).TryGetValue(fieldName, out var field))
            field.SetValue(target, value);
        else if (target is Dictionary<string, object?> map)
            map[fieldName] = value;
    }

    public void setValueToLuaTable(ScriptTable table, ModPropertyVO property, object? value)
    {
        switch ((Enum_System.PropertyType)property.type)
        {
            case Enum_System.PropertyType.Factory:
                table.Set(property.name, ((FactoryOrder)value!).id);
                break;
            case Enum_System.PropertyType.Array:
                var rows = CBus.Instance.luaEnv!.NewTable();
                var index = 0;
                foreach (var item in (IList)value!)
                    rows.Set(index++, item);
                table.Set(property.name, rows);
                break;
            case Enum_System.PropertyType.Tree or Enum_System.PropertyType.SysButton or Enum_System.PropertyType.SysLine or Enum_System.PropertyType.Array_Item_VO:
                break;
            default:
                table.Set(property.name, value);
                break;
        }
    }

    internal static object New(Type type) => Activator.CreateInstance(type)!;

    // A default may carry the editor's range after a colon: "4:0~4".
    private static string DefaultNumber(ModPropertyVO property)
    {
        var text = property.arg0?.ToString() ?? "";
        var colon = text.IndexOf(':');
        return colon < 0 ? text : text[..colon];
    }
}
