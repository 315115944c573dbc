using System.Reflection;

namespace Engine;

/// <summary>The component classes that templates name.</summary>
public static class ComponentTypes
{
    private static readonly List<Assembly> Assemblies = [];
    private static readonly Dictionary<string, Type> Types = [];
    private static Task? _looking;

    static ComponentTypes() => Register(typeof(Component).Assembly);

    /// <summary>Registers an assembly's components. If two classes have the same name, it refers to the first one; the full name always works.</summary>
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

    /// <summary>Warms up the reflection data of all classes on another thread, which would otherwise delay the first template that uses each class.</summary>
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
