using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml;

/// <summary>What the profiler has to know of a type, worked out once.</summary>
internal sealed class HeldType
{
    private const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static;

    private static readonly Dictionary<Type, HeldType> Known = [];

    private static readonly Type[] Useless =
    [
        typeof(int[]), typeof(int[][]), typeof(uint[]), typeof(double[]), typeof(float[]), typeof(byte[]), typeof(string[]), typeof(string), typeof(Pointer),
        typeof(CompareInfo), typeof(Regex), typeof(Match), typeof(TextInfo), typeof(Type), typeof(XmlElement), typeof(XmlNameTable),
    ];

    private HeldType(Type type)
    {
        var element = type.GetInterfaces().Append(type).FirstOrDefault(face => face.IsGenericType && face.GetGenericTypeDefinition() == typeof(IEnumerable<>))?.GenericTypeArguments[0];
        IsSkipped = type.IsValueType || Array.Exists(Useless, useless => useless.IsAssignableFrom(type));
        // Something that only gives one thing after another may run code for each.
        IsCollection = typeof(ICollection).IsAssignableFrom(type)
            || element is not null && (typeof(ICollection<>).MakeGenericType(element).IsAssignableFrom(type) || typeof(IReadOnlyCollection<>).MakeGenericType(element).IsAssignableFrom(type));
        HoldsObjects = element is not { IsValueType: true } || IsPair(element);
        Fields = [.. type.GetFields(Public | BindingFlags.NonPublic).Where(field => !field.FieldType.IsValueType && !field.FieldType.IsPointer && !field.IsLiteral)];
        // Many structures have constants of their own type.
        PublicFields = [.. type.GetFields(type.IsValueType ? BindingFlags.Public | BindingFlags.Instance : Public).Where(field => !field.FieldType.IsPointer)];
    }

    /// <summary>Numbers, texts and what else leads nowhere.</summary>
    public bool IsSkipped { get; }

    public bool IsCollection { get; }

    /// <summary>Whether a collection's elements can lead anywhere.</summary>
    public bool HoldsObjects { get; }

    public FieldInfo[] Fields { get; }

    public FieldInfo[] PublicFields { get; }

    public static HeldType Of(object thing) => Known.TryGetValue(thing.GetType(), out var known) ? known : Known[thing.GetType()] = new(thing.GetType());

    public static bool IsPair(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(KeyValuePair<,>);

    /// <summary>The elements as they are now; a collection that another thread changes meanwhile gives those that were read.</summary>
    public static List<object> Elements(IEnumerable collection)
    {
        var elements = new List<object>();
        try
        {
            foreach (var element in collection)
                if (element is not null)
                    elements.Add(element);
        }
        catch (Exception failure) when (failure is InvalidOperationException or NotSupportedException or ObjectDisposedException)
        {
            Log.Info($"{collection.GetType().Name}: {failure.Message}");
        }
        return elements;
    }

    /// <summary>A field's value; none when its class can't be made ready.</summary>
    public static object? Read(FieldInfo field, object holder)
    {
        try
        {
            return field.GetValue(holder);
        }
        catch (Exception failure) when (failure is TypeInitializationException or TargetInvocationException or NotSupportedException)
        {
            return null;
        }
    }

    public static (object? Key, object? Value) Split(object pair) =>
        (pair.GetType().GetProperty("Key")!.GetValue(pair), pair.GetType().GetProperty("Value")!.GetValue(pair));
}
