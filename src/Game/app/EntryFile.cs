using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

/// <summary>A JSON file with an entry for each name. A damaged entry harms no other.</summary>
public static partial class EntryFile
{
    /// <summary>Reads all valid entries. If some are invalid, the damaged file is put aside and a new one written without them.</summary>
    public static SortedDictionary<string, T> Read<T>(string path, Func<T, bool> isWhole) where T : class
    {
        if (KeptFile.Read(path, static text => text) is not { } text)
            return [];
        var entries = Parse<T>(text);
        if (entries is not null && entries.Values.All(IsWhole))
            return entries;
        KeptFile.PutAside(path, "not every entry makes sense.");
        entries = new((entries ?? Gather<T>(text)).Where(entry => IsWhole(entry.Value)).ToDictionary());
        KeptFile.Write(path, JsonSerializer.Serialize(entries));
        return entries;

        bool IsWhole(T? entry) => entry is not null && isWhole(entry);
    }

    private static SortedDictionary<string, T>? Parse<T>(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<SortedDictionary<string, T>>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    // One wrong character can break the structure of everything after it, so each entry is parsed by itself.
    private static SortedDictionary<string, T> Gather<T>(string text)
    {
        var entries = new SortedDictionary<string, T>();
        for (var start = Beginning().Match(text); start.Success;)
        {
            var body = Encoding.UTF8.GetBytes(text[(start.Index + start.Length - 1)..]);
            var reader = new Utf8JsonReader(body);
            var end = start.Index + start.Length;
            try
            {
                var name = JsonSerializer.Deserialize<string>(start.Groups[1].ValueSpan)!;
                entries[name] = JsonSerializer.Deserialize<T>(ref reader)!;
                end += Encoding.UTF8.GetCharCount(body, 0, (int)reader.BytesConsumed) - 1;
            }
            catch (JsonException)
            {
                // Skips the damaged entry.
            }
            start = Beginning().Match(text, end);
        }
        return entries;
    }

    [GeneratedRegex("""("(?:[^"\\]|\\.)*")\s*:\s*\{""")]
    private static partial Regex Beginning();
}
