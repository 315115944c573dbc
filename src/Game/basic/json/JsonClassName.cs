using Engine;

/// <summary>The class names in the JSON of records that are marked with <see cref="JsonCanInheritAttribute"/>.</summary>
public static class JsonClassName
{
    private static readonly Dictionary<string, Type> Contents =
        new[] { typeof(int), typeof(float), typeof(bool), typeof(string), typeof(Vector3) }.ToDictionary(type => type.Name);

    /// <summary>A generic class with a plain type argument is called "Namespace.Holder&lt;Single&gt;".</summary>
    public static string Of(Type type) => type.IsGenericType
        ? $"{type.Namespace}.{type.Name[..type.Name.IndexOf('`')]}<{type.GenericTypeArguments[0].Name}>"
        : type.FullName!;

    // The name may be untrusted input, so only loaded assemblies are searched. Brackets and commas would load others.
    public static Type? Find(string name)
    {
        if (name.AsSpan().ContainsAny('[', ',') || name == "")
            return null;
        if (!name.EndsWith('>'))
            return FindPlain(name);
        var start = name.IndexOf('<');
        return start > 0 && Contents.TryGetValue(name[(start + 1)..^1], out var content) && FindPlain(name[..start] + "`1") is { } holder
            ? holder.MakeGenericType(content)
            : null;
    }

    private static Type? FindPlain(string name) => AppDomain.CurrentDomain.GetAssemblies()
        .Select(assembly => assembly.GetType(name))
        .FirstOrDefault(type => type is not null);
}
