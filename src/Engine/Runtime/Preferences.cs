using System.Text.Json;

namespace Engine;

/// <summary>Numbers and texts that outlive a run. Keys keep their case; what was set is written at the end of the frame.</summary>
public static class Preferences
{
    private static readonly JsonSerializerOptions Readable = new()
    {
        WriteIndented = true,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private static SortedDictionary<string, object>? values;
    private static bool isChanged;

    public static string File => Path.Combine(Folders.Persistent, "preferences.json");

    private static SortedDictionary<string, object> Values => values ??= Read();

    public static bool Has(string key) => Values.ContainsKey(key);

    public static int GetInt(string key, int otherwise = 0) => Values.GetValueOrDefault(key) is long number ? (int)number : otherwise;

    public static string GetText(string key, string otherwise = "") => Values.GetValueOrDefault(key) as string ?? otherwise;

    public static void Set(string key, int value) => Store(key, (long)value);

    public static void Set(string key, string value) => Store(key, value);

    public static void Delete(string key) => isChanged |= Values.Remove(key);

    public static void DeleteAll()
    {
        isChanged |= Values.Count > 0;
        Values.Clear();
    }

    /// <summary>Writes a file beside the old one and puts it in its place: a run that is killed meanwhile loses nothing.</summary>
    public static void Save()
    {
        if (!isChanged)
            return;
        isChanged = false;
        try
        {
            Directory.CreateDirectory(Folders.Persistent);
            var fresh = File + ".new";
            using (var stream = new FileStream(fresh, FileMode.Create))
            {
                JsonSerializer.Serialize(stream, Values, Readable);
                stream.Flush(flushToDisk: true);
            }
            System.IO.File.Move(fresh, File, overwrite: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences can't be written to {File}: {failure.Message}");
        }
    }

    /// <summary>Forgets what is in memory; the next access reads the file again.</summary>
    internal static void Reset()
    {
        values = null;
        isChanged = false;
    }

    private static void Store(string key, object value)
    {
        if (Values.TryGetValue(key, out var old) && old.Equals(value))
            return;
        Values[key] = value;
        isChanged = true;
    }

    private static SortedDictionary<string, object> Read()
    {
        var read = new SortedDictionary<string, object>(StringComparer.Ordinal);
        if (!System.IO.File.Exists(File))
            return read;
        try
        {
            using var document = JsonDocument.Parse(System.IO.File.ReadAllBytes(File));
            foreach (var entry in document.RootElement.EnumerateObject())
                read[entry.Name] = entry.Value.ValueKind == JsonValueKind.Number ? entry.Value.GetInt64() : entry.Value.GetString() ?? "";
        }
        catch (Exception failure) when (failure is JsonException or IOException or UnauthorizedAccessException or InvalidOperationException or FormatException)
        {
            read.Clear();
            Log.Error($"The preferences in {File} can't be read and start afresh: {failure.Message}");
            KeepDamaged();
        }
        return read;
    }

    // The next save would replace the file, and with it whatever a person could still rescue.
    private static void KeepDamaged()
    {
        try
        {
            System.IO.File.Copy(File, File + ".damaged", overwrite: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"No copy of {File} could be made: {failure.Message}");
        }
    }
}
