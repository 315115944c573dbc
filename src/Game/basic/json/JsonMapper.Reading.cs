/*
 * Turns JSON text into objects of a declared type, one token at a time. Read picks the way by the
 * current token: ReadArray and ReadRecord come back to it for nested values, and JsonScalar
 * converts plain ones. The value readers share one rule: they start at the first token of a value
 * and stop at its last, and the caller steps on. ReadClass chooses the class of marked records
 * before they are created. Two static dictionaries keep the classes found by name and the shapes
 * of types between calls.
 */
using System.Collections;
using System.Globalization;
using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

public static partial class JsonMapper
{
    /// <summary>
    /// Holds null for names that gave no usable class, so those aren't searched again in the loaded
    /// assemblies.
    /// </summary>
    private static readonly Dictionary<string, Type?> TypesByName = [];
    private static readonly Dictionary<Type, JsonShape> Shapes = [];

    /// <summary>
    /// Without DateParseHandling.None, text that looks like a date would arrive as a DateTime and
    /// not as a string. A null MaxDepth means no limit on nesting.
    /// </summary>
    private static JsonTextReader Open(string json) =>
        new(new StringReader(json)) { DateParseHandling = DateParseHandling.None, MaxDepth = null };

    /// <summary>Moves to the next token, past comments.</summary>
    private static void Step(JsonReader reader)
    {
        do
        {
            if (!reader.Read())
                throw new JsonReaderException("The text ends in the middle of a value.");
        }
        while (reader.TokenType == JsonToken.Comment);
    }

    /// <summary>Reads the value that starts at the current token, and leaves the reader at its last one.</summary>
    private static object? Read(JsonReader reader, Type declared)
    {
        // declared is kept beside it: int? gives the type int, and the difference tells below that
        // null is allowed.
        var type = Nullable.GetUnderlyingType(declared) ?? declared;
        if (typeof(JToken).IsAssignableFrom(type))
            return JToken.ReadFrom(reader);
        return reader.TokenType switch
        {
            JsonToken.StartArray => ReadArray(reader, type),
            JsonToken.StartObject => ReadRecord(reader, type),
            JsonToken.Null or JsonToken.Undefined => !declared.IsValueType || type != declared
                ? null
                : throw new JsonReaderException($"Can't assign null to an instance of type {declared}"),
            _ => JsonScalar.Convert(reader.Value!, type),
        };
    }

    private static object ReadArray(JsonReader reader, Type type)
    {
        var element = type.IsArray ? type.GetElementType()
            : typeof(IList).IsAssignableFrom(type) ? ShapeOf(type).Element
            : throw new JsonReaderException($"Type {type} can't act as an array");
        // An array can't grow, so its items are collected in an ArrayList and copied at the end.
        // Other lists are filled directly and need a constructor without parameters.
        var items = type.IsArray ? new ArrayList() : (IList)Activator.CreateInstance(type)!;
        for (Step(reader); reader.TokenType != JsonToken.EndArray; Step(reader))
            items.Add(Read(reader, element ?? typeof(object)));
        return items is ArrayList list && type.IsArray ? list.ToArray(element!) : items;
    }

    private static object ReadRecord(JsonReader reader, Type type)
    {
        Step(reader);
        // Has to come before the instance is created, as the class decides the constructor and the
        // shape. ReadClass also moves past the class name, so the loop starts at the first data
        // member.
        if (IsInheritable(type))
            type = ReadClass(reader, type);
        var record = Activator.CreateInstance(type)!;
        var shape = ShapeOf(type);
        for (; reader.TokenType != JsonToken.EndObject; Step(reader))
        {
            var name = (string)reader.Value!;
            Step(reader);
            if (shape.Members.TryGetValue(name, out var member))
            {
                // The value is read even if the member has no setter, to bring the reader to its
                // end.
                var value = Read(reader, member.Type);
                member.Set?.Invoke(record, value);
            }
            else if (record is IDictionary entries)
                ReadEntry(reader, entries, shape, name);
            else if (record is IList items)
                ReadItem(reader, items, shape, name);
            else
                reader.Skip();
        }
        return record;
    }

    /// <summary>Returns the class that the record names, if it fits the declared one; otherwise the declared class.</summary>
    private static Type ReadClass(JsonReader reader, Type declared)
    {
        // The class name is recognised in first place alone. Nothing is consumed here, so the loop
        // reads this member as data.
        if (reader.TokenType != JsonToken.PropertyName || (string)reader.Value! != ClassMember)
        {
            Log.Error("逻辑错误，可能是老版本");
            return declared;
        }
        Step(reader);
        var name = reader.Value as string ?? "";
        Step(reader);
        if (!TypesByName.TryGetValue(name, out var type))
            TypesByName.Add(name, type = FindClass(name));
        if (type is not null && declared.IsAssignableFrom(type))
            return type;
        Log.Error($"找不到类名对应的类型:{name}");
        return declared;
    }

    // Only marked classes can be created by name.
    private static Type? FindClass(string name) =>
        JsonClassName.Find(name) is { IsAbstract: false, ContainsGenericParameters: false } type && IsInheritable(type) ? type : null;

    private static void ReadItem(JsonReader reader, IList items, JsonShape shape, string name)
    {
        // NumberStyles.None takes digits alone, so "-1" and " 1" fail and an index can't be
        // negative.
        if (!int.TryParse(name, NumberStyles.None, CultureInfo.InvariantCulture, out var index))
        {
            Log.Error($"json尝试将键值对转为数组失败，类型：{items.GetType().Name}，转换失败的key:{name}");
            // Skip jumps over a nested value and stays put on a plain one; the caller's Step then
            // finds the next name.
            reader.Skip();
            return;
        }
        var element = shape.Element ?? typeof(object);
        // Fills the gap up to the index: {"2": 7} on an empty list of int gives [0, 0, 7]. Value
        // types need a real default, as such a list refuses null.
        while (items.Count <= index)
            items.Add(element.IsValueType ? Activator.CreateInstance(element) : null);
        items[index] = Read(reader, element);
    }

    private static void ReadEntry(JsonReader reader, IDictionary entries, JsonShape shape, string name)
    {
        object? key = name;
        // Without a known key type, or with string, the name itself is the key.
        if (shape.Key is { } type && type != typeof(string) && !StringUtil.TryParse(name, type, out key))
        {
            Log.Error($"json尝试将键值对转换成:{entries.GetType().Name}时失败，转换失败的key:{name}");
            reader.Skip();
            return;
        }
        // Add throws if the key is there already, so a repeated name doesn't overwrite the first
        // value.
        entries.Add(key!, Read(reader, shape.Element ?? typeof(object)));
    }

    private static JsonShape ShapeOf(Type type)
    {
        if (!Shapes.TryGetValue(type, out var shape))
            Shapes.Add(type, shape = new JsonShape(type, Fields(type)));
        return shape;
    }
}
