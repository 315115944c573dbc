using System.Reflection;

namespace Engine;

/// <summary>The component classes that templates name.</summary>
public static class ComponentTypes
{
    private static readonly List<Assembly> Assemblies = [];
    private static readonly Dictionary<string, Type> Types = [];
    private static Task? _looking;

    static ComponentTypes() => Register(typeof(Component).Assembly);

    /// <summary>Makes an assembly's components known. Of two classes with one name the first keeps it; the full name always works.</summary>
    public static void Register(Assembly assembly)
    {
        lock (Types)
        {
            if (Assemblies.Contains(assembly))
                return;
            Assemblies.Add(assembly);
            foreach (var type in assembly.GetTypes())
                if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericTypeDefinition)
                {
                    Types.TryAdd(type.Name, type);
                    Types.TryAdd(type.FullName!.Replace('+', '.'), type);
                }
        }
    }

    /// <summary>Looks at all classes on another thread. Templates would else wait for that whenever one names a class for the first time.</summary>
    public static void LookAhead() => _looking ??= Task.Run(static () =>
    {
        Type[] types;
        lock (Types)
            types = [.. Types.Values];
        foreach (var type in types)
            TypeShape.Of(type);
    });

    public static Type? Find(string name)
    {
        lock (Types)
            return Types.GetValueOrDefault(name);
    }
}
