using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>Converts JSON to Lua tables and back.</summary>
public static class LuaJson
{
    private static readonly JsonSerializerOptions Plain = new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Parses JSON; an empty text gives null. Arrays become lists that count from 1, and null values are left out.</summary>
    /// <exception cref="JsonException">The text isn't valid JSON.</exception>
    public static object? Decode(string? text)
    {
        if (string.IsNullOrWhiteSpace(text))
            return null;
        using var document = JsonDocument.Parse(text, new() { AllowTrailingCommas = true });
        return Read(document.RootElement);
    }

    /// <summary>Writes a value as JSON. A table with an array part becomes an array, any other table an object.</summary>
    public static string Encode(object? value) => Write(value)?.ToJsonString(Plain) ?? "null";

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
                foreach (var item in element.EnumerateArray())
                    list.Set(++index, Read(item));
                return list;
            case JsonValueKind.String:
                return element.GetString();
            case JsonValueKind.Number:
                return element.GetDouble();
            case JsonValueKind.True or JsonValueKind.False:
                return element.GetBoolean();
            default:
                return null;
        }
    }

    private static JsonNode? Write(object? value) => value switch
    {
        null => null,
        ScriptTable { Length: > 0 } list => new JsonArray([.. list.ToList<object?>().Select(Write)]),
        ScriptTable record => new JsonObject(record.ToSortedDictionary().Select(entry => KeyValuePair.Create(entry.Key, Write(entry.Value)))),
        string text => text,
        bool flag => flag,
        long number => number,
        double number => number,
        _ => throw new ArgumentException($"{value.GetType().Name} can't be written as JSON."),
    };
}
