using System.Text.Json;

namespace Engine;

/// <summary>Numbers and texts that are kept between runs. Keys are case-sensitive; changes are written at the end of the frame.</summary>
public static class Preferences
{
    private static readonly JsonSerializerOptions Readable = new()
    {
        WriteIndented = true,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private static SortedDictionary<string, object>? _values;
    private static bool _isChanged;

    public static string File => Path.Combine(Folders.Persistent, "preferences.json");

    private static SortedDictionary<string, object> Values => _values ??= Read();

    public static bool Has(string key) => Values.ContainsKey(key);

    public static int GetInt(string key, int otherwise = 0) => Values.GetValueOrDefault(key) is long number ? (int)number : otherwise;

    public static string GetText(string key, string otherwise = "") => Values.GetValueOrDefault(key) as string ?? otherwise;

    public static void Set(string key, int value) => Store(key, (long)value);

    public static void Set(string key, string value) => Store(key, value);

    public static void Delete(string key) => _isChanged |= Values.Remove(key);

    /// <summary>Writes what has changed, unless another instance uses the file.</summary>
    public static void Save()
    {
        if (!_isChanged || FolderHold.IsElsewhere)
            return;
        _isChanged = false;
        Write(Values);
    }

    /// <summary>Forgets what is in memory; the next access reads the file again.</summary>
    public static void ReadAgain()
    {
        _values = null;
        _isChanged = false;
    }

    private static void Store(string key, object value)
    {
        if (Values.TryGetValue(key, out var old) && old.Equals(value))
            return;
        Values[key] = value;
        _isChanged = true;
    }

    // A method of its own: in Save, the closure would be allocated in every frame.
    private static void Write(SortedDictionary<string, object> values) => KeptFile.WriteSurely(File, () => JsonSerializer.Serialize(values, Readable));

    private static SortedDictionary<string, object> Read() => KeptFile.Read(File, static text =>
    {
        using var document = JsonDocument.Parse(text);
        var read = new SortedDictionary<string, object>(StringComparer.Ordinal);
        foreach (var entry in document.RootElement.EnumerateObject())
            read[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetInt64() : entry.Value.GetString() ?? "";
        return read;
    }) ?? new(StringComparer.Ordinal);
}
