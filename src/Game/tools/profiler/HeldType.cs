using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml;

/// <summary>The reflection data of a type that the profiler needs, cached.</summary>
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
        // Iterating over something that is only enumerable may run code, so it doesn't count as a collection.
        IsCollection = typeof(ICollection).IsAssignableFrom(type)
            || element is not null && (typeof(ICollection<>).MakeGenericType(element).IsAssignableFrom(type) || typeof(IReadOnlyCollection<>).MakeGenericType(element).IsAssignableFrom(type));
        HoldsObjects = element is not { IsValueType: true } || IsPair(element);
        Fields = [.. type.GetFields(Public | BindingFlags.NonPublic).Where(field => !field.FieldType.IsValueType && !field.FieldType.IsPointer && !field.IsLiteral)];
        // Many structs have static fields of their own type, which would cause infinite recursion.
        PublicFields = [.. type.GetFields(type.IsValueType ? BindingFlags.Public | BindingFlags.Instance : Public).Where(field => !field.FieldType.IsPointer)];
    }

    /// <summary>Whether objects of this type hold no references of interest, such as numbers and strings.</summary>
    public bool IsSkipped { get; }

    public bool IsCollection { get; }

    /// <summary>Whether a collection's elements can hold references.</summary>
    public bool HoldsObjects { get; }

    public FieldInfo[] Fields { get; }

    public FieldInfo[] PublicFields { get; }

    public static HeldType Of(object thing) => Known.TryGetValue(thing.GetType(), out var known) ? known : Known[thing.GetType()] = new(thing.GetType());

    public static bool IsPair(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(KeyValuePair<,>);

    /// <summary>Copies the elements. If another thread changes the collection meanwhile, the copy ends there.</summary>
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

    /// <summary>A field's value, or null if its class can't be initialised.</summary>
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
