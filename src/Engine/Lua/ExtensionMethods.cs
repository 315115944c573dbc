using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The extension methods that scripts can call like instance methods.</summary>
internal static class ExtensionMethods
{
    private static readonly Dictionary<string, List<MethodInfo>> Known = [];

    public static void Add(Type type)
    {
        if (!type.IsDefined(typeof(ExtensionAttribute), false))
            return;
        foreach (var method in type.GetMethods(BindingFlags.Public | BindingFlags.Static))
            if (method.IsDefined(typeof(ExtensionAttribute), false) && HostMethod.CanCall(method))
            {
                if (!Known.TryGetValue(method.Name, out var same))
                    Known[method.Name] = same = [];
                if (!same.Contains(method))
                    same.Add(method);
            }
    }

    /// <summary>The extension methods of a name for a type, or none.</summary>
    public static HostMethod? Find(string name, Type type)
    {
        if (!Known.TryGetValue(name, out var same))
            return null;
        var fitting = same.FindAll(method => GenericMethod.Match(method.GetParameters()[0].ParameterType, type, new Type?[method.GetGenericArguments().Length]));
        return fitting.Count == 0 ? null : new(name, fitting, extends: true);
    }
}
