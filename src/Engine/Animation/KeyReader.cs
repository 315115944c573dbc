using System.Text.Json;

namespace Engine;

/// <summary>Reads lists of keys, [time, value] or [time, value, ease], and says where one is wrong.</summary>
internal static class KeyReader
{
    public static Keys<T> Read<T>(JsonElement list, Func<JsonElement, T> value) =>
        new([.. list.EnumerateArray().Select(key => key.GetArrayLength() is 2 or 3
            ? (key[0].GetSingle(), value(key[1]), key.GetArrayLength() == 3 ? Ease(key[2]) : KeyEase.Soft)
            : throw new InvalidDataException($"{key} is no key"))]);

    public static Keys<float> Numbers(JsonElement list) => Read(list, static value => value.GetSingle());

    public static Keys<Color> Colours(JsonElement list) =>
        Read(list, static value => Color.TryParse(value.GetString(), out var color) ? color : throw new InvalidDataException($"{value} is no colour"));

    public static JsonElement Need(JsonElement from, string name) =>
        from.TryGetProperty(name, out var value) ? value : throw new InvalidDataException($"there is no '{name}'");

    /// <summary>Runs a reader, and prefixes the message of its failure with the place.</summary>
    /// <exception cref="InvalidDataException">The reader has failed.</exception>
    public static void In(string place, Action read)
    {
        try
        {
            read();
        }
        catch (Exception failure) when (failure is InvalidDataException or InvalidOperationException or FormatException or IndexOutOfRangeException or ArgumentException)
        {
            throw new InvalidDataException(failure is InvalidDataException { Data.Count: > 0 } ? $"{place}, {failure.Message}" : $"{place}: {failure.Message}", failure) { Data = { ["place"] = place } };
        }
    }

    private static KeyEase Ease(JsonElement ease) => ease.ValueKind switch
    {
        JsonValueKind.Array when ease.GetArrayLength() == 2 => new(ease[0].GetSingle(), ease[1].GetSingle()),
        JsonValueKind.String when ease.GetString() == "line" => KeyEase.Line,
        JsonValueKind.String when ease.GetString() == "step" => KeyEase.Step,
        _ => throw new InvalidDataException($"{ease} is no ease"),
    };
}
