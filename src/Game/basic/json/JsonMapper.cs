using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

/// <summary>Serialises the public fields of records as JSON, and deserialises them.</summary>
public static partial class JsonMapper
{
    private const string ClassMember = "__type";

    private static readonly Dictionary<Type, bool> Inheritable = [];

    /// <summary>The JSON text of an object's public fields.</summary>
    public static string ToJson(object? obj, bool prettyPrint = false)
    {
        using var text = new StringWriter { NewLine = "\n" };
        using var writer = new JsonTextWriter(text) { Formatting = prettyPrint ? Formatting.Indented : Formatting.None, Indentation = 4 };
        Write(writer, obj, 0);
        return text.ToString();
    }

    public static T? ToObject<T>(string json)
    {
        using var reader = Open(json);
        Step(reader);
        return (T?)Read(reader, typeof(T));
    }

    /// <summary>Parses a text for which there is no class.</summary>
    public static JToken ToObject(string json)
    {
        using var reader = Open(json);
        return JToken.ReadFrom(reader);
    }

    // A class is inheritable when it or any of its base classes is marked.
    private static bool IsInheritable(Type type)
    {
        if (!Inheritable.TryGetValue(type, out var answer))
            Inheritable.Add(type, answer = type.IsDefined(typeof(JsonCanInheritAttribute), inherit: true));
        return answer;
    }

    // A subclass that declares a name again hides the one of its base class.
    private static IEnumerable<FieldInfo> Fields(Type type)
    {
        var names = new HashSet<string>();
        for (var place = type; place is not null; place = place.BaseType)
            foreach (var field in place.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly).OrderBy(field => field.MetadataToken))
                if (names.Add(field.Name))
                    yield return field;
    }
}
