using Engine;

/// <summary>The names under which records are written in their own classes.</summary>
public static class JsonClassName
{
    private static readonly Dictionary<string, Type> Contents =
        new[] { typeof(int), typeof(float), typeof(bool), typeof(string), typeof(Vector3) }.ToDictionary(type => type.Name);

    /// <summary>A holder of a plain value is called "Namespace.Holder&lt;Single&gt;".</summary>
    public static string Of(Type type) => type.IsGenericType
        ? $"{type.Namespace}.{type.Name[..type.Name.IndexOf('`')]}<{type.GenericTypeArguments[0].Name}>"
        : type.FullName!;

    // The text may come from anywhere, so nothing but classes of the program is found. Brackets and commas would load assemblies.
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
