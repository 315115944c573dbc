using System.Reflection;

namespace R;

/// <summary>Reads and writes public fields and properties by name.</summary>
public static class Dynamic
{
    private const BindingFlags Members = BindingFlags.Public | BindingFlags.Instance;

    public static void SetValue(object obj, string fieldName, object? value) => CABase.GetField(obj.GetType(), fieldName)?.SetValue(obj, value);

    public static void SetValue<T>(object obj, string fieldName, T value)
    {
        if (CABase.GetField(obj.GetType(), fieldName) is { } field)
            field.SetValue(obj, value);
        else
            obj.GetType().GetProperty(fieldName, Members)?.SetValue(obj, value);
    }

    public static object? GetValue(object obj, string fieldName)
    {
        if (CABase.GetField(obj.GetType(), fieldName) is { } field)
            return field.GetValue(obj);
        return obj is IDictionary<string, object?> map ? map.Get(fieldName) : null;
    }

    public static T? GetValue<T>(object obj, string fieldName) => (T?)CABase.GetField(obj.GetType(), fieldName)!.GetValue(obj);
}

/// <summary>The record of every kind that Lua adds: all its values are in one dictionary.</summary>
public class DynamicCA : CABase
{
    public Dictionary<string, object?> data = [];

    public override void SetValue(string fieldName, object? value) => data[fieldName] = value;

    public override object? GetValue(string fieldName) =>
        data.TryGetValue(fieldName, out var value) ? value : CAFieldInfoDic.Get(fieldName)?.GetValue(this);
}
