using System.Collections;
using System.Globalization;
using System.Reflection;
using Engine;

public static partial class StringUtil
{
    // The separators of a list, of the lists inside it, and so on.
    private static readonly char[] IndentSplit = [',', '|', ':', ';', '^'];

    private static readonly Type[] StringParam = [typeof(string)];
    private static readonly Type[] StringArrParam = [typeof(string[])];

    /// <summary>
    /// Reads a value of any class that has a text form: plain values, enumerations, lists with lists inside, and classes
    /// with a constructor that takes the text or an Init method that takes its pieces.
    /// </summary>
    public static bool TryParse(string val, Type type, out object? outVal) => TryParse(0, val, type, out outVal);

    private static bool TryParse(int depth, string val, Type type, out object? outVal)
    {
        outVal = null;
        if (type == typeof(string))
            outVal = val;
        else if (type == typeof(bool))
            outVal = TryParse(val, out bool flag) ? flag : null;
        else if (type == typeof(int))
            outVal = int.TryParse(val, CultureInfo.InvariantCulture, out var number) ? number : null;
        else if (type == typeof(float))
            outVal = float.TryParse(val, CultureInfo.InvariantCulture, out var number) ? number : null;
        else if (type == typeof(long))
            outVal = long.TryParse(val, CultureInfo.InvariantCulture, out var number) ? number : null;
        else if (type == typeof(double))
            outVal = double.TryParse(val, CultureInfo.InvariantCulture, out var number) ? number : null;
        else if (type == typeof(Vector3))
            outVal = TryParse(val, out var vector, IndentSplit[depth]) ? vector : null;
        else if (type.IsEnum)
            outVal = int.TryParse(val, CultureInfo.InvariantCulture, out var number) ? Enum.ToObject(type, number)
                : Enum.IsDefined(type, val) ? Enum.Parse(type, val) : null;
        else if (type.IsArray)
            outVal = Pieces(depth, val, type.GetElementType()!) is { } items ? ToArray(items, type.GetElementType()!) : null;
        else if (typeof(IList).IsAssignableFrom(type))
            return TryParseList(depth, val, type, out outVal);
        else if (type.GetConstructor(StringParam) is { } constructor)
            outVal = constructor.Invoke([val]);
        else if (type.GetMethod("Init", StringArrParam) is { } init)
        {
            outVal = Activator.CreateInstance(type)!;
            init.Invoke(outVal, [val.Split(IndentSplit[depth])]);
        }
        return outVal is not null;
    }

    private static bool TryParseList(int depth, string val, Type type, out object? outVal)
    {
        outVal = null;
        if (type.GetProperty("Item", BindingFlags.Instance | BindingFlags.Public, null, null, [typeof(int)], null) is not { CanRead: true } indexer)
        {
            Log.Error("找不到索引器 不能确定类型:" + type.Name);
            return false;
        }
        if (Pieces(depth, val, indexer.PropertyType) is not { } items)
            return false;
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var item in items)
            list.Add(item);
        outVal = list;
        return true;
    }

    private static List<object?>? Pieces(int depth, string val, Type element)
    {
        var items = new List<object?>();
        foreach (var piece in val.Split(IndentSplit[depth]))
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
