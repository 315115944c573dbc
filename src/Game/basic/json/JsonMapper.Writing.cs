using System.Collections;
using System.Globalization;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

public static partial class JsonMapper
{
    private const int MaxNestingDepth = 100;

    private static readonly Dictionary<Type, FieldInfo[]> WrittenFields = [];

    private static void Write(JsonWriter writer, object? value, int depth)
    {
        if (depth > MaxNestingDepth)
            throw new JsonWriterException($"Max allowed object depth reached while trying to export from type {value?.GetType()}");
        switch (value)
        {
            case null:
                writer.WriteNull();
                break;
            case JToken tree:
                tree.WriteTo(writer);
                break;
            case PropertyValue scalar:
                scalar.ToJson(writer);
                break;
            case float number:
                // Written with all digits of a double, so that reading gives exactly the same number.
                writer.WriteValue((double)number);
                break;
            case DateTime time:
                writer.WriteValue(time.ToString("o", CultureInfo.InvariantCulture));
                break;
            case Enum choice:
                writer.WriteValue(Convert.ChangeType(choice, Enum.GetUnderlyingType(choice.GetType()), CultureInfo.InvariantCulture));
                break;
            case string or decimal:
            case { } when value.GetType().IsPrimitive:
                writer.WriteValue(value);
                break;
            case IDictionary entries:
                writer.WriteStartObject();
                foreach (DictionaryEntry entry in entries)
                {
                    writer.WritePropertyName((string)entry.Key);
                    Write(writer, entry.Value, depth + 1);
                }
                writer.WriteEndObject();
                break;
            case IList items:
                writer.WriteStartArray();
                foreach (var item in items)
                    Write(writer, item, depth + 1);
                writer.WriteEndArray();
                break;
            default:
                WriteRecord(writer, value, depth);
                break;
        }
    }

    private static void WriteRecord(JsonWriter writer, object record, int depth)
    {
        var type = record.GetType();
        if (!WrittenFields.TryGetValue(type, out var fields))
            WrittenFields.Add(type, fields = [.. Fields(type)]);
        writer.WriteStartObject();
        if (IsInheritable(type))
        {
            writer.WritePropertyName(ClassMember);
            writer.WriteValue(JsonClassName.Of(type));
        }
        foreach (var field in fields)
        {
            writer.WritePropertyName(field.Name);
            Write(writer, field.GetValue(record), depth + 1);
        }
        writer.WriteEndObject();
    }
}
