using System.Collections;
using System.Diagnostics;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Xml;

// Dumps all visited objects as JSON. References are written as the object's class and number.
public static partial class LocalProfilerTools
{
    private static Utf8JsonWriter _writer = null!;

    public static string dumpPath = "";

    /// <summary>Dumps everything reachable from an object, such as "CBus.Instance". Objects of earlier dumps are kept until the next report.</summary>
    public static void LogDump(string rootPath)
    {
        var root = Find(rootPath);
        var start = Stopwatch.GetTimestamp();
        deepFind(root, root.ToString() ?? "");
        Log.Error($"{Stopwatch.GetElapsedTime(start).TotalSeconds} s");
        var unfinished = dumpPath + ".part";
        try
        {
            WriteTo(unfinished);
            File.Move(unfinished, dumpPath, overwrite: true);
        }
        finally
        {
            File.Delete(unfinished);
        }
        Log.Info("Dump Log Over!!!");
    }

    private static void WriteTo(string path)
    {
        using var file = File.Create(path);
        using (_writer = new(file, new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
        {
            _writer.WriteStartObject();
            _writer.WriteStartObject("Heap");
            // By index, since writing an object can add others.
            for (var index = 0; index < checkedObject.Count; index++)
                Dump(checkedObject.GetAt(index).Key, false, true);
            _writer.WriteEndObject();
            _writer.WriteStartObject("PTable");
            foreach (var thing in checkedObject.Keys)
                WriteTypes(thing);
            _writer.WriteEndObject();
            _writer.WriteEndObject();
        }
    }

    /// <summary>Writes an object with its public fields, or a reference to an object that has an entry of its own.</summary>
    public static void Dump(object? node, bool isElement, bool isRoot)
    {
        if (node is null || WriteBaseObject(node))
            return;
        // An object that wasn't visited gets its own entry, too. Writing it inline could cause infinite recursion through circular references.
        if (!HeldType.Of(node).IsSkipped)
            Number(node);
        var number = checkedObject.GetValueOrDefault(node, -1);
        var name = node.GetType().Name;
        if (number >= 0 && !isRoot)
        {
            _writer.WriteStringValue($"{name}#{number}");
            return;
        }
        if (!isElement)
            _writer.WritePropertyName(isRoot ? $"{name}#{number}" : name);
        _writer.WriteStartObject();
        foreach (var field in HeldType.Of(node).PublicFields)
        {
            _writer.WritePropertyName(field.Name);
            WriteValue(HeldType.Read(field, node), Secrets.IsSecret(field.Name));
        }
        _writer.WriteEndObject();
    }

    /// <summary>Writes a value that has no fields, such as a number or a string.</summary>
    /// <returns>Whether it was such a value.</returns>
    public static bool WriteBaseObject(object? node)
    {
        switch (node)
        {
            case int or byte or short or ushort or char:
                _writer.WriteNumberValue(node is char letter ? letter : Convert.ToInt32(node));
                return true;
            case uint or long:
                _writer.WriteNumberValue(Convert.ToInt64(node));
                return true;
            case ulong large:
                _writer.WriteNumberValue(large);
                return true;
            case float or double when double.IsFinite(Convert.ToDouble(node)):
                _writer.WriteRawValue(Convert.ToString(node)!);
                return true;
            case bool isTrue:
                _writer.WriteBooleanValue(isTrue);
                return true;
            // JSON has no numbers for infinity and NaN.
            case string or Enum or Type or XmlElement or XmlNameTable or float or double:
                _writer.WriteStringValue(node.ToString());
                return true;
            default:
                return false;
        }
    }

    private static object Find(string path)
    {
        var names = new Queue<string>(path.Split('.'));
        object? place = ConsoleMembers.FindFirst(names);
        foreach (var name in names)
            if (place is null || !ConsoleMembers.TryGet(place as Type ?? place.GetType(), place is Type ? null : place, name, out place))
                break;
        return place ?? throw new InvalidOperationException($"There is no '{path}'.");
    }

    private static void WriteValue(object? value, bool isSecret)
    {
        if (value is null)
            _writer.WriteNullValue();
        else if (isSecret && HeldType.Of(value).IsSkipped)
            _writer.WriteStringValue("");
        else if (value is not string && HeldType.Of(value).IsCollection)
            WriteElements((IEnumerable)value);
        else
            Dump(value, true, false);
    }

    private static void WriteElements(IEnumerable collection)
    {
        _writer.WriteStartArray();
        foreach (var element in HeldType.Elements(collection))
        {
            if (!HeldType.IsPair(element.GetType()))
            {
                Dump(element, true, false);
                continue;
            }
            var (key, value) = HeldType.Split(element);
            WritePart(key, isSecret: false);
            WritePart(value, key is string name && Secrets.IsSecret(name));
        }
        _writer.WriteEndArray();
    }

    private static void WritePart(object? part, bool isSecret)
    {
        if (part is not null && !HeldType.Of(part).IsSkipped)
            _writer.WriteStringValue(part.ToString());
        else
            WriteValue(part, isSecret);
    }

    private static void WriteTypes(object thing)
    {
        _writer.WritePropertyName(thing.GetType().Name);
        if (HeldType.Of(thing).IsCollection)
        {
            _writer.WriteStringValue(thing.GetType().FullName);
            return;
        }
        _writer.WriteStartObject();
        foreach (var field in HeldType.Of(thing).PublicFields)
            _writer.WriteString(field.Name, HeldType.Read(field, thing)?.GetType().Name ?? "null");
        _writer.WriteEndObject();
    }
}
