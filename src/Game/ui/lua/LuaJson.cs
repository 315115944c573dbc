using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>Turns texts that travel between the program, its screens and servers into Lua tables and back.</summary>
public static class LuaJson
{
    private static readonly JsonSerializerOptions Plain = new() { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>The value of a text; none for an empty one. Lists count from 1, and what is null is missing.</summary>
    /// <exception cref="JsonException">The text is damaged.</exception>
    public static object? Decode(string? text)
    {
        if (string.IsNullOrWhiteSpace(text))
            return null;
        using var document = JsonDocument.Parse(text, new() { AllowTrailingCommas = true });
        return Read(document.RootElement);
    }

    /// <summary>The text of a value. A table with a list part is written as a list, every other one as an object.</summary>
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
