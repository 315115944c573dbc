using System.Collections;
using System.Reflection;
using Engine;

/// <summary>What deserialisation needs to know of a class: its members by name and, for lists and dictionaries, their types of items.</summary>
internal sealed class JsonShape
{
    public JsonShape(Type type, IEnumerable<FieldInfo> fields)
    {
        foreach (var field in fields)
            Members.Add(field.Name, (field.FieldType, field.SetValue));
        var isDictionary = typeof(IDictionary).IsAssignableFrom(type);
        // A dictionary may have entries called "Count" or "Keys".
        foreach (var property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public))
            if (property.GetIndexParameters().Length == 0 && (!isDictionary || property.CanWrite))
                Members.TryAdd(property.Name, (property.PropertyType, property.SetMethod is { IsPublic: true } ? property.SetValue : null));

        if (type.IsArray || !isDictionary && !typeof(IList).IsAssignableFrom(type))
            return;
        var indexer = type.GetProperties().FirstOrDefault(property =>
            property.GetIndexParameters() is [var parameter] && (isDictionary || parameter.ParameterType == typeof(int)));
        Element = indexer?.PropertyType;
        Key = isDictionary ? indexer?.GetIndexParameters()[0].ParameterType : null;
        if (indexer is null)
            Log.Error((isDictionary ? "找不到索引器 不能确定key的类型:" : "找不到索引器 不能确定值的类型:") + type.Name);
    }

    public Dictionary<string, (Type Type, Action<object, object?>? Set)> Members { get; } = [];

    public Type? Element { get; }

    public Type? Key { get; }
}
