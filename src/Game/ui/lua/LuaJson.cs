/*
 * Decode parses the text and Read walks it recursively, building tables in CBus.Instance.luaEnv,
 * so that environment must exist before an object or array is decoded. Encode goes the other way:
 * Write picks a form by type and hands tables to WriteList or WriteRecord, which come back to
 * Write through WriteInside. One stack of keys accompanies that descent, both to measure the depth
 * and to name the place in an error.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>Converts JSON to Lua tables and back.</summary>
public static class LuaJson
{
    private static readonly JsonSerializerOptions Plain = new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    // What is nested more deeply couldn't be read again.
    private const int DeepestTable = 64;

    /// <summary>Parses JSON; an empty text gives null. Arrays become lists that count from 1, and null values are left out.</summary>
    /// <exception cref="JsonException">The text isn't valid JSON.</exception>
    public static object? Decode(string? text)
    {
        if (string.IsNullOrWhiteSpace(text))
            return null;
        using var document = JsonDocument.Parse(text, new() { AllowTrailingCommas = true });
        // Read copies everything out before the document is disposed, so no element may be kept in
        // a table.
        return Read(document.RootElement);
    }

    /// <summary>Writes a value as JSON. A table with an array part becomes an array, any other table an object.</summary>
    /// <exception cref="ArgumentException">Part of the value would be lost; the message names its path, such as "roles.10000001.lv".</exception>
    public static string Encode(object? value) => Write(value, new())?.ToJsonString(Plain) ?? "null";

    private static object? Read(JsonElement element)
    {
        switch (element.ValueKind)
        {
            case JsonValueKind.Object:
                var record = CBus.Instance.luaEnv!.NewTable();
                foreach (var property in element.EnumerateObject())
                    record.Set(property.Name, Read(property.Value));
                return record;
            case JsonValueKind.Array:
                var list = CBus.Instance.luaEnv!.NewTable();
                var index = 0;
                // The index also advances for a null: [7,null,9] puts 9 at 3 and nothing at 2.
                foreach (var item in element.EnumerateArray())
                    list.Set(++index, Read(item));
                return list;
            case JsonValueKind.String:
                return element.GetString();
            case JsonValueKind.Number:
                // Whole numbers become doubles too, which are exact only up to 2^53.
                return element.GetDouble();
            case JsonValueKind.True or JsonValueKind.False:
                return element.GetBoolean();
            default:
                return null;
        }
    }

    private static JsonNode? Write(object? value, Stack<object> path)
    {
        switch (value)
        {
            case null:
                return null;
            case string text:
                return text;
            case bool flag:
                return flag;
            case long number:
                return number;
            case double number when double.IsFinite(number):
                return number;
            // Must come before the other table cases. The outermost table has a path of 0 keys, so
            // 64 levels pass and the 65th is refused; this also stops a table that contains
            // itself.
            case ScriptTable when path.Count == DeepestTable:
                throw Refuse(path, "is nested too deeply");
            // An empty table has no length and falls through to the record, so it is written as {}
            // even if it was decoded from [].
            case ScriptTable { Length: > 0 } list:
                return WriteList(list, path);
            case ScriptTable record:
                return WriteRecord(record, path);
            default:
                throw Refuse(path, $"is {(value is double ? value : value.GetType().Name)}");
        }
    }

    private static JsonArray WriteList(ScriptTable list, Stack<object> path)
    {
        // ToList would drop other keys silently: a table with 10, 20 and name = "x" is refused
        // because of 'name'.
        foreach (var (key, _) in list.Entries)
            if (key is not long index || index < 1 || index > list.Length)
                throw Refuse(path, $"is a list, but also has '{key}'");
        var items = new JsonArray();
        foreach (var item in list.ToList<object?>())
            items.Add(WriteInside(items.Count + 1, item, path));
        return items;
    }

    private static JsonObject WriteRecord(ScriptTable record, Stack<object> path)
    {
        // Sorting makes equal tables give equal text, whatever order Lua lists the keys in.
        var entries = new SortedDictionary<string, object?>(StringComparer.Ordinal);
        foreach (var (key, value) in record.Entries)
            if (key is not (string or long or double) || !entries.TryAdd(key.ToString()!, value))
                throw Refuse(path, $"has the key '{key}' twice, or as neither a text nor a number");
        return new(entries.Select(entry => KeyValuePair.Create(entry.Key, WriteInside(entry.Key, entry.Value, path))));
    }

    private static JsonNode? WriteInside(object key, object? value, Stack<object> path)
    {
        // A refusal skips the Pop, which does no harm because Encode starts each call with a new
        // stack.
        path.Push(key);
        var node = Write(value, path);
        path.Pop();
        return node;
    }

    /// <summary>
    /// A stack lists its innermost key first, hence the Reverse.
    /// </summary>
    private static ArgumentException Refuse(Stack<object> path, string reason) =>
        new($"{(path.Count == 0 ? "The value" : $"'{string.Join('.', path.Reverse())}'")} {reason}, so it can't be written as JSON.");
}
