using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace QV.Core.Utils;

/// <summary>Serialises records to JSON by their public fields, those of base classes first.</summary>
internal static class StoredFields
{
    public static readonly JsonSerializerOptions Compact = Create(false);
    public static readonly JsonSerializerOptions Pretty = Create(true);

    private static JsonSerializerOptions Create(bool pretty) => new()
    {
        WriteIndented = pretty,
        NewLine = "\n",
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFields } },
    };

    private static void KeepFields(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return;
        type.Properties.Clear();
        foreach (var field in Fields(type.Type))
        {
            var entry = type.CreateJsonPropertyInfo(field.FieldType, field.Name);
            entry.Get = field.GetValue;
            entry.Set = (record, value) =>
            {
                // Null keeps the field's default.
                if (value != null)
                    field.SetValue(record, value);
            };
            type.Properties.Add(entry);
        }
    }

    private static IEnumerable<FieldInfo> Fields(Type? type) => type == null
        ? []
        : Fields(type.BaseType).Concat(type
            .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
            .Where(field => !field.IsDefined(typeof(JsonIgnoreAttribute)))
            .OrderBy(field => field.MetadataToken));
}
