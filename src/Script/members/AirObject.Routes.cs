using System.Collections;
using System.Reflection;

namespace as3;

/// <summary>Finds the reference paths that keep objects of a type alive.</summary>
public partial class AirObject
{
    private static readonly HashSet<Type> IgnoredTypes =
    [
        typeof(Undefined), typeof(int[]), typeof(int[][]), typeof(uint[]), typeof(double[]), typeof(float[]), typeof(byte[]),
        typeof(string[]), typeof(string), typeof(char), typeof(char[]), typeof(IntPtr), typeof(CompareInfo), typeof(TextInfo), typeof(Type),
    ];

    /// <summary>Always empty: a walk through the whole game would exhaust the stack.</summary>
    public static Array logGcRouteByType(Type targetType, object? root, bool concernAllMethodClosures = false, bool careInherit = false) => new();

    public static bool filterUselessClass(object from)
    {
        var type = from.GetType();
        return type.IsValueType || from is Type || IgnoredTypes.Contains(type);
    }

    public static object? getSavedThis(MethodClosure function) => function.saveSelf;

    public static void WriteAllObjectToFile()
    {
    }

    public static void flushSamples()
    {
    }

    public static void onSelected(object? e)
    {
    }

    public static Array getMemberNames(object? from, bool flag) => new();

    private static void rec_logGcTreeByType(
        Type targetType, object? from, Array found, AS3Dictionary workspace, string parentPrefix, bool careInherit)
    {
        if (from is null or MethodClosure || filterUselessClass(from))
            return;
        var known = workspace.getObject(from);
        if (careInherit ? targetType.IsInstanceOfType(from) : from.GetType() == targetType)
        {
            if (known is not Array routes)
            {
                workspace[from] = routes = new Array();
                found.push([from]);
            }
            routes.push([parentPrefix]);
            return;
        }
        if (known is not null)
            return;
        workspace[from] = parentPrefix;
        workspace["numObjectScaned"] = workspace.getInt("numObjectScaned") + 1;
        foreach (var (name, value) in Parts(from))
            rec_logGcTreeByType(targetType, value, found, workspace, parentPrefix + name, careInherit);
    }

    private static IEnumerable<(string Name, object? Value)> Parts(object from)
    {
        switch (from)
        {
            case AS3Dictionary dictionary:
                return dictionary.Keys.Select((key, i) => ($"[key{i}]", (object?)key))
                    .Concat(dictionary.Values.Select((value, i) => ($"[value{i}]", value))).ToList();
            case AS3DynamicObject dynamic:
                return dynamic.Keys.Select(key => ($"[{key}]", dynamic.getObject(key))).ToList();
            case Array array:
                return array.Keys.Select(i => ($"[{i}]", array[i])).ToList();
            case IList list:
                return list.Cast<object?>().Select((value, i) => ($"[{i}]", value)).ToList();
        }
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        return from.GetType().GetFields(Own)
            .Where(field => !field.FieldType.IsPrimitive && field.FieldType != typeof(string))
            .Select(field => ("." + field.Name, field.GetValue(from))).ToList();
    }
}
