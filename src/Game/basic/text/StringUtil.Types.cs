using System.Collections;
using System.Globalization;
using System.Reflection;
using Engine;

public static partial class StringUtil
{
    // The separators of a list, of the lists inside it, and so on.
    private static readonly char[] Separators = [',', '|', ':', ';', '^'];

    private static readonly Type[] TextParameter = [typeof(string)];
    private static readonly Type[] TextsParameter = [typeof(string[])];

    /// <summary>
    /// Reads a value of any class that has a text form: plain values, enumerations, lists with lists inside, and classes
    /// with a constructor that takes the text or an Init method that takes its pieces.
    /// </summary>
    public static bool TryParse(string text, Type type, out object? value) => TryParse(0, text, type, out value);

    private static bool TryParse(int depth, string text, Type type, out object? value)
    {
        value = null;
        if (type == typeof(string))
            value = text;
        else if (type == typeof(bool))
            value = TryParse(text, out bool flag) ? flag : null;
        else if (type == typeof(int))
            value = int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
        else if (type == typeof(float))
            value = float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
        else if (type == typeof(long))
            value = long.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
        else if (type == typeof(double))
            value = double.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;
        else if (type == typeof(Vector3))
            value = TryParse(text, out var vector, Separators[depth]) ? vector : null;
        else if (type.IsEnum)
            value = int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? Enum.ToObject(type, number)
                : Enum.IsDefined(type, text) ? Enum.Parse(type, text) : null;
        else if (type.IsArray)
            value = Pieces(depth, text, type.GetElementType()!) is { } items ? ToArray(items, type.GetElementType()!) : null;
        else if (typeof(IList).IsAssignableFrom(type))
            return TryParseList(depth, text, type, out value);
        else if (type.GetConstructor(TextParameter) is { } constructor)
            value = constructor.Invoke([text]);
        else if (type.GetMethod("Init", TextsParameter) is { } init)
        {
            value = Activator.CreateInstance(type)!;
            init.Invoke(value, [text.Split(Separators[depth])]);
        }
        return value is not null;
    }

    private static bool TryParseList(int depth, string text, Type type, out object? value)
    {
        value = null;
        if (type.GetProperty("Item", BindingFlags.Instance | BindingFlags.Public, null, null, [typeof(int)], null) is not { CanRead: true } indexer)
        {
            Log.Error("找不到索引器 不能确定类型:" + type.Name);
            return false;
        }
        if (Pieces(depth, text, indexer.PropertyType) is not { } items)
            return false;
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var item in items)
            list.Add(item);
        value = list;
        return true;
    }

    private static List<object?>? Pieces(int depth, string text, Type element)
    {
        var items = new List<object?>();
        foreach (var piece in text.Split(Separators[depth]))
        {
            if (!TryParse(depth + 1, piece, element, out var item))
                return null;
            items.Add(item);
        }
        return items;
    }

    private static Array ToArray(List<object?> items, Type element)
    {
        var array = Array.CreateInstance(element, items.Count);
        ((IList)items).CopyTo(array, 0);
        return array;
    }
}
