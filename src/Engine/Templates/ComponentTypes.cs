using System.Reflection;

namespace Engine;

/// <summary>The component classes that templates name.</summary>
public static class ComponentTypes
{
    private static readonly List<Assembly> Assemblies = [];
    private static readonly Dictionary<string, Type> Types = [];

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

    public static Type? Find(string name)
    {
        lock (Types)
            return Types.GetValueOrDefault(name);
    }
}
