using System.Globalization;
using Newtonsoft.Json;

/// <summary>Reads whole numbers, and lists of them, that may be written as texts. The game doesn't use this.</summary>
public class StringToIntConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => objectType == typeof(int) || objectType == typeof(List<int>);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        switch (reader.TokenType)
        {
            case JsonToken.Null:
                return objectType == typeof(int) ? 0 : null;
            case JsonToken.Integer:
                return Convert.ToInt32(reader.Value, CultureInfo.InvariantCulture);
            case JsonToken.String:
                return ToInt(reader);
            case JsonToken.StartArray:
                var numbers = new List<int>();
                while (reader.Read() && reader.TokenType != JsonToken.EndArray)
                    numbers.Add(ToInt(reader));
                return numbers;
            default:
                throw new JsonReaderException($"Unexcepted token {reader.TokenType}");
        }
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer)
    {
        if (value is not List<int> numbers)
        {
            writer.WriteValue(value);
            return;
        }
        writer.WriteStartArray();
        foreach (var number in numbers)
            writer.WriteValue(number);
        writer.WriteEndArray();
    }

    private static int ToInt(JsonReader reader)
    {
        var text = Convert.ToString(reader.Value, CultureInfo.InvariantCulture);
        if (string.IsNullOrEmpty(text))
            return 0;
        return int.TryParse(text, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new JsonReaderException($"Expected integer, got {text}");
    }
}
