using System.Reflection;

namespace as3;

/// <summary>Finds the members of a type by their exact names and calls its methods with loosely typed arguments.</summary>
internal static class Members
{
    public const BindingFlags All =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.FlattenHierarchy;

    private static readonly CultureInfo Culture = CultureInfo.InvariantCulture;

    /// <summary>A field, else a property, else a method.</summary>
    public static MemberInfo? Find(Type type, string name, bool methods) =>
        type.GetField(name, All) ?? (MemberInfo?)Property(type, name) ?? (methods ? type.GetMethod(name, All) : null);

    public static Type TypeOf(MemberInfo member) => member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    public static object? Get(MemberInfo member, object? target) =>
        member is FieldInfo field ? field.GetValue(target) : ((PropertyInfo)member).GetValue(target);

    public static void Set(MemberInfo member, object? target, object? value)
    {
        if (member is FieldInfo field)
            field.SetValue(target, value);
        else
            ((PropertyInfo)member).SetValue(target, value);
    }

    /// <summary>Converts a value to the given type, such as a text to a number.</summary>
    public static object? Convert(object? value, Type type)
    {
        if (value is null || type.IsInstanceOfType(value))
            return value;
        return type == typeof(string) ? TextForm.Of(value) : System.Convert.ChangeType(value, type, Culture);
    }

    /// <summary>One argument for each parameter: the given ones, then the declared defaults.</summary>
    public static object?[] Complete(ParameterInfo[] parameters, object?[] given)
    {
        var complete = new object?[parameters.Length];
        for (var i = 0; i < complete.Length; i++)
            complete[i] = i < given.Length ? given[i] : parameters[i].DefaultValue;
        return complete;
    }

    /// <summary>The same, with numbers, booleans and texts converted to the parameters' types.</summary>
    public static object?[] Match(ParameterInfo[] parameters, object?[] given)
    {
        var matched = Complete(parameters, given);
        for (var i = 0; i < System.Math.Min(matched.Length, given.Length); i++)
            matched[i] = Match(parameters[i].ParameterType, matched[i]);
        return matched;
    }

    public static object? Match(Type type, object? value) => Type.GetTypeCode(type) switch
    {
        TypeCode.Int32 => System.Convert.ToInt32(value, Culture),
        TypeCode.UInt32 => System.Convert.ToUInt32(value, Culture),
        TypeCode.Double => System.Convert.ToDouble(value, Culture),
        TypeCode.Single => System.Convert.ToSingle(value, Culture),
        TypeCode.Boolean => System.Convert.ToBoolean(value, Culture),
        TypeCode.String => TextForm.OrNull(value),
        _ => value,
    };

    /// <summary>Calls a method; if the arguments don't fit, retries with others.</summary>
    public static object? Invoke(MethodInfo method, object? target, object?[] arguments, Func<object?[]> otherwise)
    {
        try
        {
            return method.Invoke(target, arguments);
        }
        catch (Exception failure) when (failure is ArgumentException or TargetParameterCountException)
        {
            return method.Invoke(target, otherwise());
        }
    }

    public static bool TakesArrayLast(ParameterInfo[] parameters) =>
        parameters.Length > 0 && parameters[^1].ParameterType == typeof(object[]);

    // Level by level: a class may hide its base's property by one of another type, as every product does with its record.
    private static PropertyInfo? Property(Type? type, string name) =>
        type is null ? null : type.GetProperty(name, All | BindingFlags.DeclaredOnly) ?? Property(type.BaseType, name);
}
