using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Engine;

/// <summary>Parses the values in templates: "1.5", "12 8", "#ffcf73", "Left".</summary>
public static class TextValue
{
    private static readonly ConcurrentDictionary<Type, Func<string, object>?> Parsers = new()
    {
        [typeof(string)] = text => text,
        [typeof(bool)] = text => bool.Parse(text),
        [typeof(int)] = text => int.Parse(text, CultureInfo.InvariantCulture),
        [typeof(float)] = text => float.Parse(text, CultureInfo.InvariantCulture),
        [typeof(Vector2)] = text => Numbers(text, 2) is var n ? new Vector2(n[0], n[1]) : default,
        [typeof(Vector3)] = text => Numbers(text, 3) is var n ? new Vector3(n[0], n[1], n[2]) : default,
        [typeof(Vector4)] = text => Numbers(text, 4) is var n ? new Vector4(n[0], n[1], n[2], n[3]) : default,
        [typeof(Rect)] = text => Numbers(text, 4) is var n ? new Rect(n[0], n[1], n[2], n[3]) : default,
        [typeof(Quaternion)] = text => Quaternion.Euler(Angles(text)),
        [typeof(Color)] = text => text.ToLowerInvariant() switch
        {
            "white" => Color.White,
            "black" => Color.Black,
            "clear" => Color.Clear,
            _ => Color.TryParse(text, out var color) ? color : throw new FormatException(),
        },
    };

    private static readonly ConcurrentDictionary<Type, Type?> ItemTypes = new();

    /// <exception cref="FormatException">The text is no such value.</exception>
    public static object Parse(string text, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        try
        {
            if (type.IsEnum)
                return Enum.Parse(type, text, ignoreCase: true);
            if (Parsers.GetOrAdd(type, FindParser) is { } parse)
                return parse(text);
            if (ItemType(type) is { } item)
                return ParseList(text, type, item);
        }
        catch (Exception failure) when (failure is FormatException or OverflowException or ArgumentException or TargetInvocationException)
        {
            throw new FormatException($"'{text}' is no {type.Name}", failure);
        }
        throw new FormatException($"a {type.Name} can't be written as a text");
    }

    /// <summary>The item type of a list or array, or none.</summary>
    internal static Type? ItemType(Type type) => ItemTypes.GetOrAdd(type, static type => type.IsArray
        ? type.GetElementType()
        : type.GetInterfaces().Prepend(type).FirstOrDefault(part => part.IsGenericType && part.GetGenericTypeDefinition() == typeof(IList<>))?.GetGenericArguments()[0]);

    internal static object MakeList(Type type, Type item, IReadOnlyList<object?> items)
    {
        if (type.IsArray)
        {
            var array = Array.CreateInstance(item, items.Count);
            for (var index = 0; index < items.Count; index++)
                array.SetValue(items[index], index);
            return array;
        }
        var list = (IList)Activator.CreateInstance(type.IsInterface ? typeof(List<>).MakeGenericType(item) : type)!;
        foreach (var entry in items)
            list.Add(entry);
        return list;
    }

    /// <summary>Euler angles in degrees: three numbers, or a single one for a rotation in the plane.</summary>
    internal static Vector3 Angles(string text) => text.AsSpan().Trim().Contains(' ') ? (Vector3)Parse(text, typeof(Vector3)) : new(0, 0, Number(text));

    /// <summary>Parses the given number of numbers; a single one is used for all.</summary>
    internal static float[] Numbers(string text, int count)
    {
        var numbers = new float[count];
        var found = 0;
        foreach (var part in text.AsSpan().SplitAny(' ', ','))
            if (!text.AsSpan(part).IsWhiteSpace())
                numbers[found < count ? found++ : throw new FormatException()] = Number(text.AsSpan(part));
        if (found == 1)
            Array.Fill(numbers, numbers[0]);
        return found == 1 || found == count ? numbers : throw new FormatException();
    }

    internal static float Number(ReadOnlySpan<char> text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    // Items that consist of several numbers are separated by commas, single numbers by commas or spaces.
    private static object ParseList(string text, Type type, Type item)
    {
        var parts = text.Split(item.IsPrimitive && !text.Contains(',') ? ' ' : ',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        return MakeList(type, item, [.. parts.Select(part => Parse(part, item))]);
    }

    private static Func<string, object>? FindParser(Type type)
    {
        if (type.GetMethod("Parse", BindingFlags.Public | BindingFlags.Static, [typeof(string), typeof(IFormatProvider)]) is { } cultured && type.IsAssignableFrom(cultured.ReturnType))
            return text => cultured.Invoke(null, [text, CultureInfo.InvariantCulture])!;
        if (type.GetMethod("Parse", BindingFlags.Public | BindingFlags.Static, [typeof(string)]) is { } plain && type.IsAssignableFrom(plain.ReturnType))
            return text => plain.Invoke(null, [text])!;
        return null;
    }
}
