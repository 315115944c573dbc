using System.Reflection;

namespace R;

/// <summary>Sets one public field of records or rows.</summary>
internal sealed class FieldSetter(FieldInfo field)
{
    private static readonly Dictionary<Type, Dictionary<string, FieldSetter>> Known = [];

    /// <summary>The setters of a class's public fields by name.</summary>
    public static Dictionary<string, FieldSetter> Of(Type type)
    {
        if (!Known.TryGetValue(type, out var setters))
            Known[type] = setters = CABase.FieldsOf(type).Where(field => !field.Value.IsInitOnly).ToDictionary(field => field.Key, field => new FieldSetter(field.Value));
        return setters;
    }

    // Reflection also widens numbers and clears value types.
    public void Set(object target, object? value) => field.SetValue(target, value);
}
