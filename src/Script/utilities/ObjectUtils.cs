namespace as3.loomMVC.ui.utils;

/// <summary>Compares, copies, searches and formats script values.</summary>
public partial class ObjectUtils : AirObject
{
    /// <summary>Makes a shallow copy; a deep one also copies nested arrays, but not nested objects.</summary>
    public static object copyObject(object source, bool deepCopy = false)
    {
        object copy = source is Array ? new Array() : FlashCore.createObject();
        var keys = source is Array array ? array.Keys.ToArray() : (System.Collections.IEnumerable)FRef.getProperty(source, "Keys")!;
        foreach (var key in keys)
        {
            var value = FRef.getProperty(source, key);
            FRef.setProperty(copy, key, deepCopy && value is Array inner ? copyObject(inner, true) : value);
        }
        return copy;
    }

    public static object? convertXMLtoObj(object? source, bool idKey = true, bool metaKey = true) => null;

    public static bool isEmptyObj(AS3DynamicObject obj) => obj.Keys.Count == 0;

    /// <summary>Whether all values of two objects are the same references; null equals a missing value.</summary>
    public static bool sameObj(AS3DynamicObject obj1, AS3DynamicObject obj2) =>
        obj1.Keys.Concat(obj2.Keys).All(key => ReferenceEquals(Read(obj1, key), Read(obj2, key)));

    public static bool equalArray(Array? a, Array? b, bool recursive = false)
    {
        if (a is null || b is null)
            return a is null && b is null;
        if (a.Length != b.Length)
            return false;
        for (var i = 0; i < a.Length; i++)
            if (!ReferenceEquals(a.getElement<object>(i), b.getElement<object>(i)) && !(recursive && EqualInside(a[i], b[i])))
                return false;
        return true;
    }

    public static bool equalObject(AS3DynamicObject? a, AS3DynamicObject? b, bool recursive = false)
    {
        if (a is null || b is null)
            return a is null && b is null;
        foreach (var key in a.Keys)
            if (!ReferenceEquals(Read(a, key), Read(b, key)) && !(recursive && EqualInside(a.getObject(key), b.getObject(key))))
                return false;
        return !MissingKeys(a, b).Any();
    }

    /// <summary>For anything that has a length and an indexer.</summary>
    public static bool equalVector(object? a, object? b, bool recursive = false)
    {
        if (!WideCast.ToBoolean(a) || !WideCast.ToBoolean(b))
            return WideCast.ToBoolean(a) == WideCast.ToBoolean(b);
        var length = FRef.getProperty(a, "Length");
        if (!WideCast.CompareAnyType(length, FRef.getProperty(b, "Length")))
            return false;
        for (var i = 0; i < WideCast.ToInt(length); i++)
        {
            var (x, y) = (FRef.getProperty(a, i), FRef.getProperty(b, i));
            if (ReferenceEquals(x, y))
                continue;
            if (!recursive || x is not Array && FlashCore.typeof_(x) != "object")
                return false;
            if (!(x is Array list ? equalArray(list, (Array?)y, true) : equalObject((AS3DynamicObject?)x, (AS3DynamicObject?)y, true)))
                return false;
        }
        return true;
    }

    /// <summary>The keys whose values differ, or null.</summary>
    public static Array? compareObjectAndReturnDiffs(AS3DynamicObject? a, AS3DynamicObject? b, bool deepRecursive = false)
    {
        if (ReferenceEquals(a, b))
            return null;
        var differing = a!.Keys.Where(key => Differs(a, b!, key, deepRecursive,
            (x, y) => compareObjectAndReturnDiffs(x, y, true) is not null)).Concat(MissingKeys(a, b!)).ToArray();
        return differing.Length == 0 ? null : (Array)differing;
    }

    /// <summary>The path of the first value that differs, such as "stats.hp".</summary>
    public static string? compareObjectAndReturnFirstDiffKey(AS3DynamicObject a, AS3DynamicObject b, bool deepRecursive = false)
    {
        foreach (var key in a.Keys)
        {
            string? inside = null;
            if (Differs(a, b, key, deepRecursive, (x, y) => !string.IsNullOrEmpty(inside = compareObjectAndReturnFirstDiffKey(x!, y!, true))))
                return string.IsNullOrEmpty(inside) ? TextForm.Of(key) : $"{TextForm.Of(key)}.{inside}";
        }
        return TextForm.OrNull(MissingKeys(a, b).FirstOrDefault());
    }

    /// <summary>Finds the paths of a value, such as "root.items[2].name".</summary>
    public static Array deepSearchValue(object? from, object? value, bool findAll = false, Array? found = null, string prefix = "root")
    {
        found ??= new();
        if (WideCast.CompareAnyType(from, value))
        {
            found.push([prefix]);
            return found;
        }
        var inside = from switch
        {
            Array list => Enumerable.Range(0, list.Length).Select(i => ($"[{i}]", list.getElement<object>(i))),
            AS3DynamicObject dynamic => dynamic.Keys.Select(key => ("." + TextForm.Of(key), Read(dynamic, key))),
            _ => [],
        };
        foreach (var (name, part) in inside)
        {
            deepSearchValue(part, value, findAll, found, prefix + name);
            if (found.Length > 0 && !findAll)
                return found;
        }
        return found;
    }

    /// <summary>Swaps keys and values.</summary>
    public static object createReDic(object table)
    {
        AS3DynamicObject reversed = table is AS3Dictionary ? new AS3Dictionary() : FlashCore.createObject();
        foreach (var key in (System.Collections.IEnumerable)FRef.getProperty(table, "Keys")!)
            FRef.setProperty(reversed, FRef.getProperty(table, key), key);
        return reversed;
    }

    private static object? Read(AS3DynamicObject from, object key) => from.getElement<object>(key);

    private static IEnumerable<object> MissingKeys(AS3DynamicObject a, AS3DynamicObject b) => b.Keys.Where(key => a[key] is Undefined);

    // Objects that are neither arrays nor dynamic objects, such as two dates, count as equal.
    private static bool EqualInside(object? x, object? y) => x switch
    {
        Array list => y is Array other && equalArray(list, other, true),
        _ when FlashCore.typeof_(x) == "object" => equalObject(x as AS3DynamicObject, y as AS3DynamicObject, true),
        _ => false,
    };

    private static bool Differs(
        AS3DynamicObject a, AS3DynamicObject b, object key, bool deep, Func<AS3DynamicObject?, AS3DynamicObject?, bool> differInside)
    {
        if (ReferenceEquals(Read(a, key), Read(b, key)))
            return false;
        var (x, y) = (a.getObject(key), b.getObject(key));
        if (!deep || !WideCast.ToBoolean(x) || !WideCast.ToBoolean(y))
            return true;
        if (x is Array list)
            return !(y is Array other && equalArray(list, other, true));
        if (FlashCore.typeof_(x) != "object" || FlashCore.typeof_(y) != "object")
            return true;
        return x is AS3DynamicObject || y is AS3DynamicObject ? differInside(x as AS3DynamicObject, y as AS3DynamicObject) : false;
    }
}
