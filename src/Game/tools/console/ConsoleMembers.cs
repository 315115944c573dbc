using System.Reflection;

/// <summary>Finds classes and their members by name, public or not, and parses literals.</summary>
internal static class ConsoleMembers
{
    private const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    /// <summary>Parses a literal: null, a boolean, a number (2, 2.5f, 2.5d), a class (typeof(Name)), or else a string without quotes.</summary>
    public static object? Read(string text)
    {
        if (text == "null")
            return null;
        if (bool.TryParse(text, out var isTrue))
            return isTrue;
        if (int.TryParse(text, out var whole))
            return whole;
        if (text.Length > 1 && text[^1] is 'f' or 'F' && float.TryParse(text.AsSpan(0, text.Length - 1), out var single))
            return single;
        if (text.Length > 1 && text[^1] is 'd' or 'D' && double.TryParse(text.AsSpan(0, text.Length - 1), out var exact))
            return exact;
        return text.Contains("typeof(") ? FindClass(text.Replace("typeof(", "").Replace(")", "")) : text;
    }

    /// <summary>The game's own classes take precedence.</summary>
    public static Type? FindClass(string name) => typeof(CBus).Assembly.GetType(name)
        ?? AppDomain.CurrentDomain.GetAssemblies().Select(assembly => assembly.GetType(name)).FirstOrDefault(type => type is not null);

    /// <summary>The class at the start of a path. Its name may include a namespace, which contains dots as well.</summary>
    public static Type FindFirst(Queue<string> names)
    {
        var name = names.Dequeue();
        while (true)
        {
            if (FindClass(name) is { } type)
                return type;
            name = names.TryDequeue(out var next) ? $"{name}.{next}" : throw new InvalidOperationException($"There is no class '{name}'.");
        }
    }

    public static bool TryGet(Type type, object? target, string name, out object? value)
    {
        value = null;
        if (FindField(type, name) is { } field)
            value = field.GetValue(target);
        else if (FindProperty(type, name) is { } property)
            value = property.GetValue(target, BindingFlags.DoNotWrapExceptions, null, null, null);
        else
            return false;
        return true;
    }

    public static bool TrySet(object target, string name, object? value)
    {
        if (FindProperty(target.GetType(), name) is { } property)
            property.SetValue(target, Fit(value, property.PropertyType), BindingFlags.DoNotWrapExceptions, null, null, null);
        else if (FindField(target.GetType(), name) is { } field)
            field.SetValue(target, Fit(value, field.FieldType));
        else
            return false;
        return true;
    }

    /// <summary>The method with exactly these argument types, or else the first public method with the name.</summary>
    public static MethodInfo? FindMethod(Type type, string name, List<object?> arguments)
    {
        if (!arguments.Contains(null) && type.GetMethod(name, All, [.. arguments.Select(argument => argument!.GetType())]) is { } exact)
            return exact;
        return type.GetMethods().FirstOrDefault(method => method.Name == name);
    }

    public static object? Call(MethodInfo method, object target, List<object?> arguments)
    {
        var values = method.GetParameters().Select((parameter, index) =>
            index < arguments.Count ? Fit(arguments[index], parameter.ParameterType) : parameter.HasDefaultValue ? parameter.DefaultValue : null);
        return method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, [.. values], null);
    }

    private static object? Fit(object? value, Type type)
    {
        if (value is null || type.IsInstanceOfType(value))
            return value;
        return type.IsEnum ? Enum.Parse(type, value.ToString()!) : Convert.ChangeType(value, type);
    }

    // Reflection on a subclass doesn't find the private members of its base class.
    private static FieldInfo? FindField(Type? type, string name) => type is null ? null : type.GetField(name, All) ?? FindField(type.BaseType, name);

    // A class may also hide its base's property by one of another type, as every product does with its record.
    private static PropertyInfo? FindProperty(Type? type, string name) =>
        type is null ? null : type.GetProperty(name, All | BindingFlags.DeclaredOnly) ?? FindProperty(type.BaseType, name);
}
